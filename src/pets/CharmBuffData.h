/*
 * Derives the charm and stealth buffs separately from the BattleBuffData base.
 */
#pragma once

#include "pets/BattleBuffData.h"

namespace QuvData {

struct CharmBuffData : BattleBuffData {
  DESCRIBED(CharmBuffData)
};

struct StealthBuffData : BattleBuffData {
  DESCRIBED(StealthBuffData)
};

}  // namespace QuvData
