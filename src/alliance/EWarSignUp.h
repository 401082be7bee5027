/*
 * Declares EWarSignUp on top of EWarBaseState; its members come in through DESCRIBED.
 */
#pragma once

#include "alliance/EWarBaseState.h"

namespace EWar {

class EWarSignUp : public EWarBaseState {
 public:
  DESCRIBED(EWarSignUp)
};

}  // namespace EWar
