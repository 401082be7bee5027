#pragma once

#include "base_ui/simulators/ASimulator.h"

namespace ZVTools {

struct VirtualSceneSimulator_BuildCardData;
struct VirtualSceneSimulator_LocalBuildData;

struct VirtualSceneSimulator : ASimulator {
  enum class MapMode : int {};
  enum class VSSk : int {};
  using BuildCardData = VirtualSceneSimulator_BuildCardData;
  using LocalBuildData = VirtualSceneSimulator_LocalBuildData;
  DESCRIBED(VirtualSceneSimulator)
};

struct VirtualSceneSimulator_BuildCardData {
  DESCRIBED(VirtualSceneSimulator_BuildCardData)
};

struct VirtualSceneSimulator_LocalBuildData {
  DESCRIBED(VirtualSceneSimulator_LocalBuildData)
};

}  // namespace ZVTools
