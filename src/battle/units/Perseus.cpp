#include "battle/units/Perseus.h"

namespace Pvp {

DESCRIBE(Perseus, Hero) {
  PARTS(goAtkCfx, goBullet, goHitCfx);
  HANDLERS(OnAttackEventReceived);
}

void Perseus::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void Perseus::StateDestory(int /*senderID*/) { NOT_BUILT(); }

void Perseus::OnAttackEventReceived(const std::string& /*aname*/) { NOT_BUILT(); }

void Perseus::PlayAttackAnim() { NOT_BUILT(); }

void Perseus::LoadAttackCfx() { NOT_BUILT(); }

}  // namespace Pvp
