/*
 * Takes the size of atkVal from the receiver at each skill_interval and passes it to the sender as
 * a negative hit. SetSkillConf has to supply a GhostStormConf row first; without one the next
 * FixedUpdate ends the buff.
 */
#include "pets/buffs/GhostStormBuffData.h"

#include "battle/units/Army.h"
#include "engine/object/Node.h"
#include "pets/skills/GhostStormConf.h"

namespace QuvData {

DESCRIBE(GhostStormBuffData, BattleBuffData) {}

void GhostStormBuffData::Enter() {
  BattleBuffData::Enter();
  mSkElapseTime = 0;
  mCurSkCnt = 0;
}

void GhostStormBuffData::Exit() { BattleBuffData::Exit(); }

// What it drains goes to the sender.
void GhostStormBuffData::FixedUpdate() {
  if (!mSkCfg) return Exit();
  if (!Tick(mSkElapseTime, mSkCfg->skill_interval)) return;
  const int drained = std::abs(atkVal);
  Hit(recever, drained);
  Hit(SenderUnit(), -drained);
  // The row is tested again in case the hits above led to its loss. With skill_times 3, two ticks
  // return here and the third ends the buff.
  if (!mSkCfg || ++mCurSkCnt < mSkCfg->skill_times) return;
  mSkElapseTime = 0;
  mCurSkCnt = 0;
  mSkCfg = nullptr;
  Exit();
}

void GhostStormBuffData::SetEffect(Node* effect) { BattleBuffData::SetEffect(effect); }

Ref<Node> GhostStormBuffData::LoadBuffEffect() { return EffectAtBar(); }

void GhostStormBuffData::SetSkillConf(const std::shared_ptr<Conf::PetSkillConf>& row) {
  const auto storm = std::dynamic_pointer_cast<Conf::GhostStormConf>(row);
  mSkCfg = storm;
  if (storm) buff_id = storm->buff_id;
}

}  // namespace QuvData
