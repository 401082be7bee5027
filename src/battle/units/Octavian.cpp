#include "battle/units/Octavian.h"

#include "engine/time/Routine.h"

namespace Pvp {

DESCRIBE(Octavian, Hero) {
  PARTS(goAtkCfx, goBullet, goHitCfx);
  HANDLERS(OnAttackEventReceived);
}

void Octavian::onDestroy() { NOT_BUILT(); }

void Octavian::InitWithPredefinedData() { NOT_BUILT(); }

void Octavian::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void Octavian::StateDestory(int /*senderID*/) { NOT_BUILT(); }

void Octavian::BulletDamage(Vec3 /*hitPos*/) { NOT_BUILT(); }

void Octavian::StateSkill() { NOT_BUILT(); }

void Octavian::PlayMagic(Vec3 /*position*/) { NOT_BUILT(); }

int Octavian::MagicTimes() const { NOT_BUILT(); }

void Octavian::SetReplaySkill(int /*targetUid*/, const std::vector<int>& /*hits*/) { NOT_BUILT(); }

void Octavian::OnAttackEventReceived(const std::string& /*aname*/) { NOT_BUILT(); }

void Octavian::PlayAttackAnim() { NOT_BUILT(); }

void Octavian::LoadAttackCfx() { NOT_BUILT(); }

std::vector<int> Octavian::FindHitCells() { NOT_BUILT(); }

void Octavian::ThrowRock(Vec3 /*p*/) { NOT_BUILT(); }

Routine Octavian::LaterThrowRock(Vec3 /*p*/, float /*delay*/) { NOT_BUILT(); }

}  // namespace Pvp
