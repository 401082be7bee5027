#include "pets/buffs/DizzyBuffData.h"

#include "engine/object/Node.h"
#include "pets/skills/TrampleConf.h"

namespace QuvData {

DESCRIBE(DizzyBuffData, BattleBuffData) {}

void DizzyBuffData::Enter() {
  BattleBuffData::Enter();
  StopAttack();
  StopSkill();
}

void DizzyBuffData::Exit() {
  BattleBuffData::Exit();
  if (ReceverLives()) ReseekTarget();
}

Ref<Node> DizzyBuffData::LoadBuffEffect() { return EffectAtBar(); }

void DizzyBuffData::SetSkillConf(const std::shared_ptr<Conf::PetSkillConf>& row) {
  const auto trample = std::dynamic_pointer_cast<Conf::TrampleConf>(row);
  mSkCfg = trample;
  if (!trample) return;
  buff_id = trample->buff_id;
}

}  // namespace QuvData
