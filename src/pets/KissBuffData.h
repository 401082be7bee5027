/*
 * Makes KissBuffData a BattleBuffData, destroyed correctly through that base.
 */
#pragma once

#include "pets/BattleBuffData.h"

namespace QuvData {

struct KissBuffData : BattleBuffData {
  DESCRIBED(KissBuffData)
};

}  // namespace QuvData
