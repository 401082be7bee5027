#pragma once

#include "engine/object/Component.h"

class UIRequiredRef : public Component {
 public:
  DESCRIBED(UIRequiredRef)
};
