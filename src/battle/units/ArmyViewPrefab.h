#pragma once

#include "engine/object/Component.h"

class ArmyViewPrefab : public Component {
 public:
  DESCRIBED(ArmyViewPrefab)
};
