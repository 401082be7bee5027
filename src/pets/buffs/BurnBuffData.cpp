#include "pets/buffs/BurnBuffData.h"

#include "engine/object/Node.h"
#include "game/objects/MessageRouter.h"
#include "game/objects/QELObject.h"
#include "pet_modes/battle/RAtkSk.h"
#include "pets/fighting/PetData.h"
#include "pets/skills/BlazeConf.h"
#include "pets/skills/WorryConf.h"

namespace QuvData {

// Armour is no help against it.
static void burn(int damage, const QELObject& unit, int sender, const std::string& buff) {
  MessageRouter::instance()->SendPetRealAttackMessage({.damage = std::abs(damage),
                                                       .receiver = unit.uID,
                                                       .sender = sender,
                                                       .kind = QelPet::RAtkSk::Debuff,
                                                       .source = buff});
}

DESCRIBE(WorryBuffData, BattleBuffData) {}

void WorryBuffData::FixedUpdate() {
  if (!mSkCfg || !Tick(mSkElapseTime, mSkCfg->skill_interval) || !recever) return;
  burn(mSkCfg->skill_atk, *recever, SenderUid(), buff_id);
}

void WorryBuffData::SetSkillConf(const std::shared_ptr<Conf::PetSkillConf>& row) {
  mSkCfg = std::dynamic_pointer_cast<Conf::WorryConf>(row);
  if (mSkCfg) buff_id = mSkCfg->beatk_buff_id;
}

DESCRIBE(BurnBuffData, BattleBuffData) {}

void BurnBuffData::FixedUpdate() {
  if (!mSkCfg) return Exit();
  if (!Tick(mSkElapseTime, mSkCfg->skill_interval)) return;
  if (recever) burn(mSkCfg->skill_atk, *recever, SenderUid(), buff_id);
  if (++mCurSkCnt < mSkCfg->skill_times + mAddTimes) return;
  mSkElapseTime = 0;
  mCurSkCnt = 0;
  mSkCfg = nullptr;
  Exit();
}

void BurnBuffData::SetEffect(Node* effect) { BattleBuffData::SetEffect(effect); }

Ref<Node> BurnBuffData::LoadBuffEffect() { return EffectAtBar(); }

void BurnBuffData::SetSkillConf(const std::shared_ptr<Conf::PetSkillConf>& row, int extraTicks) {
  mSkCfg = std::dynamic_pointer_cast<Conf::BlazeConf>(row);
  if (!mSkCfg) return;
  mCurSkCnt = 0;
  mAddTimes = extraTicks;
  buff_id = mSkCfg->beatk_buff_id;
}

}  // namespace QuvData
