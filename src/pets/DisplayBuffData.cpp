/*
 * Defines a display buff and an interrupt buff.
 */
#include "pets/DisplayBuffData.h"

namespace QuvData {

DESCRIBE(DisplayBuffData, BattleBuffData) {}

void DisplayBuffData::FixedUpdate() { NOT_BUILT(); }

Ref<Node> DisplayBuffData::LoadBuffEffect() { NOT_BUILT(); }

// Set up from a buff id and seconds, with no skill row or level.
void DisplayBuffData::SetDisplayConf(const std::string& /*buffId*/, float /*seconds*/) {
  NOT_BUILT();
}

DESCRIBE(InterruptBuffData, BattleBuffData) {}

void InterruptBuffData::FixedUpdate() { NOT_BUILT(); }

}  // namespace QuvData
