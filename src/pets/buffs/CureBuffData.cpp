#include "pets/buffs/CureBuffData.h"

#include "battle/units/Army.h"
#include "game/objects/MessageRouter.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "pet_modes/battle/PetDungeonScenemanager.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIQelPet.h"
#include "pets/skills/TwinSnakeCureConf.h"

namespace QuvData {

static SceneManager::Objects friendsAround(Army* unit, Vec3 centre, float range) {
  if (!unit) return {};
  return QELCamera::ActiveScene()->GetFriendArmys(unit, centre, range);
}

DESCRIBE(CureBuffData, BattleBuffData) {}

void CureBuffData::FixedUpdate() {
  if (!mSkCfg) return Exit();
  if (!Tick(mSkElapseTime, mSkCfg->skill_interval)) return;
  const auto pet = sender.lock();
  const int amount = std::abs(pet ? pet->GetRealSkillAtk(mSkCfg->skill_atk) : mSkCfg->skill_atk);
  const auto healed = friendsAround(SenderUnit(), mStartPos, mSkCfg->CureRange());
  for (const Ref<QELObject>& unit : healed) {
    NewDisplayEffect(unit, mSkCfg->skill_id, displayId, duration);
    Hit(unit, -amount);
  }
  ClearDisplays(healed);
  if (++mCurSkCnt < mSkCfg->skill_times) return;
  mSkElapseTime = 0;
  mCurSkCnt = 0;
  mSkCfg = nullptr;
  Exit();
}

void CureBuffData::Enter() {
  BattleBuffData::Enter();
  mStartPos = SenderPlace();
  if (mSkCfg) displayId = mSkCfg->beatk_buff_id;
}

void CureBuffData::Exit() {
  BattleBuffData::Exit();
  ClearDisplays({});
}

// Pets that have left the circle no longer show that they are healed.
void CureBuffData::ClearDisplays(const std::vector<Ref<QELObject>>& except) {
  const auto dungeon = QELCamera::ActiveScene<QelPet::PetDungeonScenemanager>();
  if (!dungeon) return;
  const Army* const unit = SenderUnit();
  for (const auto& pet : dungeon->FriendPets(unit && unit->friend_())) {
    if (std::ranges::find(except, pet) == except.end()) pet->Data()->ClearBattleBuff(displayId);
  }
}

void CureBuffData::SetSkillConf(const std::shared_ptr<Conf::PetSkillConf>& row) {
  mSkCfg = std::dynamic_pointer_cast<Conf::TwinSnakeCureConf>(row);
  if (!mSkCfg) return;
  buff_id = mSkCfg->buff_id;
}

DESCRIBE(CureOfRainBuffData, BattleBuffData) {}

void CureOfRainBuffData::FixedUpdate() {
  BattleBuffData::FixedUpdate();
  if (IsFinished() || !mSkCfg || !Tick(mCureElapse, mSkCfg->skill_interval)) return;
  Army* const own = SenderUnit();
  for (const Ref<QELObject>& unit : friendsAround(own, mStartPos, mSkCfg->CureRange())) {
    MessageRouter::instance()->SendAttackMessage(
        {.damage = -std::abs(atkVal), .receiver = unit->uID, .sender = own->uID});
    NewDisplayEffect(unit, mSkCfg->skill_id, mSkCfg->beatk_buff_id, 1);
  }
  if (++mCurSkCnt < mSkCfg->skill_times) return;
  mCureElapse = 0;
  mCurSkCnt = 0;
  Exit();
}

void CureOfRainBuffData::Enter() {
  BattleBuffData::Enter();
  mStartPos = SenderPlace();
}

void CureOfRainBuffData::SetSkillConf(const std::shared_ptr<Conf::CureOfRainConf>& row) {
  mSkCfg = row;
  duration = row->skill_interval * float(row->skill_times);
  const auto pet = sender.lock();
  atkVal = pet ? pet->GetRealSkillAtk(row->skill_atk) : row->skill_atk;
}

}  // namespace QuvData
