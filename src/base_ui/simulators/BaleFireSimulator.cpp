#include "base_ui/simulators/BaleFireSimulator.h"

namespace ZVTools {

DESCRIBE(BaleFireSimulator::BaleFireOfWallConf) {
  FIELDS(hasBaleFire, required_lv, balefire_duration, balefire_last_scale, balefire_interval);
}

DESCRIBE(BaleFireSimulator, ASimulator) {}

void BaleFireSimulator::Update() { NOT_BUILT(); }

void BaleFireSimulator::SetConf() { NOT_BUILT(); }

}  // namespace ZVTools
