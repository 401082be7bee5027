#pragma once

#include "engine/object/Component.h"

class PanelEdit : public Component {
 public:
  DESCRIBED(PanelEdit)
};
