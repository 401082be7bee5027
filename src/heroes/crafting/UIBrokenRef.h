#pragma once

#include "engine/object/Component.h"

class UIBrokenRef : public Component {
 public:
  DESCRIBED(UIBrokenRef)
};
