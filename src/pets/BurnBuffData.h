/*
 * Hangs the burn and worry buffs side by side on BattleBuffData.
 */
#pragma once

#include "pets/BattleBuffData.h"

namespace QuvData {

struct BurnBuffData : BattleBuffData {
  DESCRIBED(BurnBuffData)
};

struct WorryBuffData : BattleBuffData {
  DESCRIBED(WorryBuffData)
};

}  // namespace QuvData
