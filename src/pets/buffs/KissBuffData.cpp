/*
 * Heals the receiver with a negative hit at each skill_interval until skill_times is reached, then
 * ends. SetSkillConf must bring a KissOfBlessConf row, or the next FixedUpdate just ends the buff.
 */
#include "pets/buffs/KissBuffData.h"

#include "pets/fighting/PetData.h"
#include "pets/skills/KissOfBlessConf.h"

namespace QuvData {

DESCRIBE(KissBuffData, BattleBuffData) {}

void KissBuffData::Enter() { BattleBuffData::Enter(); }

void KissBuffData::FixedUpdate() {
  if (!mSkCfg) return Exit();
  if (!Tick(mSkElapseTime, mSkCfg->skill_interval)) return;
  const auto pet = sender.lock();
  // A sender that still exists works out the amount; otherwise the plain skill_atk counts.
  Hit(recever, -std::abs(pet ? pet->GetRealSkillAtk(mSkCfg->skill_atk) : mSkCfg->skill_atk));
  if (++mCurSkCnt < mSkCfg->skill_times) return;
  mSkElapseTime = 0;
  mCurSkCnt = 0;
  mSkCfg = nullptr;
  Exit();
}

void KissBuffData::SetSkillConf(const std::shared_ptr<Conf::PetSkillConf>& row) {
  mSkCfg = std::dynamic_pointer_cast<Conf::KissOfBlessConf>(row);
  if (!mSkCfg) return;
  buff_id = mSkCfg->buff_id;
}

}  // namespace QuvData
