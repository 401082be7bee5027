#pragma once

#include "engine/object/Component.h"

class UIExpansionBagsTester : public Component {
 public:
  DESCRIBED(UIExpansionBagsTester)
};
