/*
 * Declares BuildingInfoAttriBar, the attribute bar component that BuildingInfoUI works with.
 */
#pragma once

#include "engine/object/Component.h"

class BuildingInfoAttriBar : public Component {
 public:
  DESCRIBED(BuildingInfoAttriBar)
};
