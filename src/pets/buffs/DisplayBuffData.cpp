#include "pets/buffs/DisplayBuffData.h"

#include "engine/object/Node.h"

namespace QuvData {

DESCRIBE(DisplayBuffData, BattleBuffData) {}

void DisplayBuffData::FixedUpdate() {
  if (Tick(mSkElapseTime, duration)) Exit();
}

Ref<Node> DisplayBuffData::LoadBuffEffect() { return EffectAtBar(); }

void DisplayBuffData::SetDisplayConf(const std::string& buffId, float seconds) {
  mSkElapseTime = 0;
  duration = seconds;
  buff_id = buffId;
}

DESCRIBE(InterruptBuffData, BattleBuffData) {}

void InterruptBuffData::FixedUpdate() { Exit(); }

}  // namespace QuvData
