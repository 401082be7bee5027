/*
 * Declares the Component that the battle map and settlement screens derive from.
 */
#pragma once

#include "engine/object/Component.h"

namespace EWar {

class EWarBaseState : public Component {
 public:
  enum class EWarSK : int {};
  DESCRIBED(EWarBaseState)
};

}  // namespace EWar
