/*
 * Puts both cure buffs directly under BattleBuffData, independent of each other.
 */
#pragma once

#include "pets/BattleBuffData.h"

namespace QuvData {

struct CureBuffData : BattleBuffData {
  DESCRIBED(CureBuffData)
};

struct CureOfRainBuffData : BattleBuffData {
  DESCRIBED(CureOfRainBuffData)
};

}  // namespace QuvData
