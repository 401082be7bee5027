#pragma once

#include "engine/object/Component.h"

class UIResRef : public Component {
 public:
  DESCRIBED(UIResRef)
};
