/*
 * Makes DizzyBuffData a BattleBuffData, held through the same base pointers.
 */
#pragma once

#include "pets/BattleBuffData.h"

namespace QuvData {

struct DizzyBuffData : BattleBuffData {
  DESCRIBED(DizzyBuffData)
};

}  // namespace QuvData
