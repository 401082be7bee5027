#pragma once

#include "engine/object/Component.h"

class UIIntegrate : public Component {
 public:
  DESCRIBED(UIIntegrate)
};
