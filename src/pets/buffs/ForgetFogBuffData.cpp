#include "pets/buffs/ForgetFogBuffData.h"

#include "battle/units/Army.h"
#include "config/core/GameplayConfManager.h"
#include "config/pets/BattleBuffConf.h"
#include "config/pets/PetBuffConfManager.h"
#include "engine/object/Node.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "pets/buffs/CharmBuffData.h"
#include "pets/buffs/DisplayBuffData.h"
#include "pets/buffs/RuntimeBufData.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIQelPet.h"
#include "pets/skills/ForgetFogConf.h"

namespace QuvData {

static bool carries(const QELObject& unit, const std::string& id) {
  const auto buffs = unit.BufData();
  return buffs && buffs->GetBattleBuff(id);
}

DESCRIBE(ForgetFogBuffData, BattleBuffData) {}

void ForgetFogBuffData::Enter() {
  BattleBuffData::Enter();
  mStartPos = SenderPlace();
}

void ForgetFogBuffData::FixedUpdate() {
  BattleBuffData::FixedUpdate();
  if (IsFinished() || !mSkCfg || !SenderUnit()) return;
  if (Conf::GameplayConfManager::Instance()->HasHeroPetSkill()) AddStealthBufs();
  AddLockBuffs();
  ClearFriendBuffs();
}

void ForgetFogBuffData::SetSkillConf(const std::shared_ptr<Conf::PetSkillConf>& row) {
  mSkCfg = std::dynamic_pointer_cast<Conf::ForgetFogConf>(row);
  if (mSkCfg) buff_id = mSkCfg->buff_id;
}

void ForgetFogBuffData::AddStealthBufs() {
  const auto scene = QELCamera::ActiveScene();
  const float range = mSkCfg->ForgetRange();
  for (const Ref<QELObject>& unit : scene->GetFriendTargets(SenderUnit(), mStartPos, range)) {
    if (carries(*unit, mSkCfg->stealth_buff_id)) continue;
    const auto hidden = std::make_shared<StealthBuffData>();
    hidden->sender = sender;
    hidden->recever = unit;
    hidden->duration = duration - elapseTime;
    hidden->buff_id = mSkCfg->stealth_buff_id;
    hidden->SetFogRange(range);
    unit->AddBattleBuff(hidden);
  }
}

void ForgetFogBuffData::AddLockBuffs() {
  const auto scene = QELCamera::ActiveScene();
  const auto caster = sender.lock();
  const auto skill = caster->BattleSkillCnf();
  for (const Ref<QELObject>& pet :
       scene->GetAttackPets(SenderUnit(), mStartPos, mSkCfg->ForgetRange())) {
    if (carries(*pet, mSkCfg->beatk_buff_id)) continue;
    const auto lock = NewLockBuffData(pet);
    lock->CheckBuffEffect(mSkCfg->skill_id);
    pet->AddBattleBuff(lock);
    const auto interrupt = std::make_shared<InterruptBuffData>();
    interrupt->SetSkillId(skill ? skill->skill_id : mSkCfg->skill_id);
    interrupt->sender = sender;
    interrupt->recever = pet;
    pet->AddBattleBuff(interrupt);
  }
}

void ForgetFogBuffData::ClearFriendBuffs() {
  const auto scene = QELCamera::ActiveScene();
  const auto row = Conf::PetBuffConfManager::Instance()->GetConf(mSkCfg->beatk_buff_id);
  if (!row) return;
  for (const Ref<QELObject>& object :
       scene->GetFriendPets(SenderUnit(), mStartPos, mSkCfg->ForgetRange())) {
    auto* const pet = dynamic_cast<QelPet::UIQelPet*>(object.get());
    if (pet) pet->Data()->ClearOppoBuffs(row->buff_id, row->probability);
  }
}

std::shared_ptr<LockBuffData> ForgetFogBuffData::NewLockBuffData(QELObject* target) {
  const auto lock = std::make_shared<LockBuffData>();
  lock->sender = sender;
  lock->recever = target;
  lock->SetFogRange(mSkCfg->ForgetRange());
  lock->duration = duration - elapseTime;
  lock->buff_id = mSkCfg->beatk_buff_id;
  return lock;
}

DESCRIBE(LockBuffData, BattleBuffData) {}

void LockBuffData::Enter() {
  BattleBuffData::Enter();
  mFogPos = SenderPlace();
}

void LockBuffData::FixedUpdate() {
  BattleBuffData::FixedUpdate();
  if (IsFinished()) return;
  if (!recever || (recever->node().position() - mFogPos).lengthSquared() > mFogDist) Exit();
}

Ref<Node> LockBuffData::LoadBuffEffect() { return EffectAtBar(); }

}  // namespace QuvData
