/*
 * Makes GhostStormBuffData a BattleBuffData, so base pointers can hold it.
 */
#pragma once

#include "pets/BattleBuffData.h"

namespace QuvData {

struct GhostStormBuffData : BattleBuffData {
  DESCRIBED(GhostStormBuffData)
};

}  // namespace QuvData
