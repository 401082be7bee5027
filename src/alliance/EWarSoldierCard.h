/*
 * Declares EWarSoldierCard as a Component; its members come in through DESCRIBED.
 */
#pragma once

#include "engine/object/Component.h"

namespace EWar {

class EWarSoldierCard : public Component {
 public:
  DESCRIBED(EWarSoldierCard)
};

}  // namespace EWar
