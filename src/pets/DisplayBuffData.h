/*
 * Derives the display and interrupt buffs from BattleBuffData as separate types.
 */
#pragma once

#include "pets/BattleBuffData.h"

namespace QuvData {

struct DisplayBuffData : BattleBuffData {
  DESCRIBED(DisplayBuffData)
};

struct InterruptBuffData : BattleBuffData {
  DESCRIBED(InterruptBuffData)
};

}  // namespace QuvData
