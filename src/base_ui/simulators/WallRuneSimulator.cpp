#include "base_ui/simulators/WallRuneSimulator.h"

namespace ZVTools {

DESCRIBE(WallRuneSimulator::AnimRuneConf) {
  FIELDS(WallRuneShowTime, WallRuneHideTime, WallRuneAttackedTime, WallRuneAnimAppearLength);
}

DESCRIBE(WallRuneSimulator, ASimulator) {}

void WallRuneSimulator::Update() { NOT_BUILT(); }

const std::shared_ptr<WallRuneSimulator::AnimRuneConf>& WallRuneSimulator::AnimConf() {
  NOT_BUILT();
}

void WallRuneSimulator::ResetSimulator() { NOT_BUILT(); }

void WallRuneSimulator::SetAnimOnce(bool /*bonce*/) { NOT_BUILT(); }

void WallRuneSimulator::ClearSelectedWallRunes() { NOT_BUILT(); }

std::vector<Ref<Wall>> WallRuneSimulator::Walls() { NOT_BUILT(); }

DESCRIBE_ENUM(WallRuneSimulator::RuneState) { MEMBERS(None, Show, AnimDuration, Hide, Done); }

}  // namespace ZVTools
