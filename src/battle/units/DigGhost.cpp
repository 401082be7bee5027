#include "battle/units/DigGhost.h"

#include "engine/time/Routine.h"

namespace Pvp {

DESCRIBE(DigGhost, Army) { PART(CfxUnGrd, "CfxUnGrd"); }

void DigGhost::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void DigGhost::FindTarget() { NOT_BUILT(); }

void DigGhost::SetReplayTarget(ReplayChangedTargetMsg* /*message*/) { NOT_BUILT(); }

bool DigGhost::CanBeAttack() const { NOT_BUILT(); }

void DigGhost::StateAttack() { NOT_BUILT(); }

void DigGhost::ShowUnderGroundCfx(bool /*bShow*/) { NOT_BUILT(); }

void DigGhost::SetGroundCfxWhenFindTarget() { NOT_BUILT(); }

Routine DigGhost::LaterShowUnderGround(bool /*bShow*/) { NOT_BUILT(); }

}  // namespace Pvp
