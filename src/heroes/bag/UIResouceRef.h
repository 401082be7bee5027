#pragma once

#include "engine/object/Component.h"

class UIResouceRef : public Component {
 public:
  DESCRIBED(UIResouceRef)
};
