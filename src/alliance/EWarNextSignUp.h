/*
 * Declares the sign-up screen directly on Component, not on EWarBaseState.
 */
#pragma once

#include "engine/object/Component.h"

namespace EWar {

class EWarNextSignUp : public Component {
 public:
  DESCRIBED(EWarNextSignUp)
};

}  // namespace EWar
