/*
 * Declares the settlement screen on top of EWarBaseState.
 */
#pragma once

#include "alliance/EWarBaseState.h"

namespace EWar {

class EWarSettlement : public EWarBaseState {
 public:
  DESCRIBED(EWarSettlement)
};

}  // namespace EWar
