#include "base_ui/simulators/WallRuneSimulator.h"

namespace ZVTools {

DESCRIBE(WallRuneSimulator, ASimulator) {}

DESCRIBE(WallRuneSimulator_AnimRuneConf) {}

}  // namespace ZVTools
