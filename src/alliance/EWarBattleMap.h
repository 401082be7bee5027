/*
 * Declares the war map screen on top of EWarBaseState.
 */
#pragma once

#include "alliance/EWarBaseState.h"

namespace EWar {

class EWarBattleMap : public EWarBaseState {
 public:
  DESCRIBED(EWarBattleMap)
};

}  // namespace EWar
