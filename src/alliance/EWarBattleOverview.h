/*
 * Declares the battle overview panel as a Component in namespace EWar.
 */
#pragma once

#include "engine/object/Component.h"

namespace EWar {

class EWarBattleOverview : public Component {
 public:
  DESCRIBED(EWarBattleOverview)
};

}  // namespace EWar
