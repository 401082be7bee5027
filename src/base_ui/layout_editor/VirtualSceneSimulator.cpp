#include "base_ui/layout_editor/VirtualSceneSimulator.h"

namespace ZVTools {

DESCRIBE(VirtualSceneSimulator, ASimulator) {}

DESCRIBE_ENUM(VirtualSceneSimulator::MapMode) { MEMBERS(); }

DESCRIBE_ENUM(VirtualSceneSimulator::VSSk) { MEMBERS(); }

DESCRIBE(VirtualSceneSimulator_BuildCardData) {}

DESCRIBE(VirtualSceneSimulator_LocalBuildData) {}

}  // namespace ZVTools
