/*
 * Derives the fog and lock buffs from BattleBuffData as siblings.
 */
#pragma once

#include "pets/BattleBuffData.h"

namespace QuvData {

struct ForgetFogBuffData : BattleBuffData {
  DESCRIBED(ForgetFogBuffData)
};

struct LockBuffData : BattleBuffData {
  DESCRIBED(LockBuffData)
};

}  // namespace QuvData
