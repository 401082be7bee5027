#include "pets/buffs/CharmBuffData.h"

#include "engine/object/Node.h"
#include "game/objects/QELObject.h"
#include "pets/skills/CharmSingConf.h"

namespace QuvData {

DESCRIBE(CharmBuffData, BattleBuffData) {}

void CharmBuffData::Enter() {
  BattleBuffData::Enter();
  StopAttack();
  StopSkill();
}

void CharmBuffData::Exit() {
  BattleBuffData::Exit();
  if (ReceverLives()) ReseekTarget();
}

Ref<Node> CharmBuffData::LoadBuffEffect() { return EffectAtBar(); }

void CharmBuffData::SetSkillConf(const std::shared_ptr<Conf::PetSkillConf>& row) {
  const auto song = std::dynamic_pointer_cast<Conf::CharmSingConf>(row);
  if (song) buff_id = song->buff_id;
}

DESCRIBE(StealthBuffData, BattleBuffData) {}

void StealthBuffData::FixedUpdate() {
  BattleBuffData::FixedUpdate();
  if (IsFinished()) return;
  if (!recever || (recever->node().position() - mFogPos).lengthSquared() > mFogDist) Exit();
}

void StealthBuffData::Enter() {
  BattleBuffData::Enter();
  mFogPos = SenderPlace();
}

}  // namespace QuvData
