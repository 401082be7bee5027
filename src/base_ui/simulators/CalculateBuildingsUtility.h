/*
 * Declares two components that each add only their type description to Component.
 */
#pragma once

#include "engine/object/Component.h"

namespace ZVTools {

class CalculateBuildingsUtility : public Component {
 public:
  DESCRIBED(CalculateBuildingsUtility)
};

class OverlapBuildingUtility : public Component {
 public:
  DESCRIBED(OverlapBuildingUtility)
};

}  // namespace ZVTools
