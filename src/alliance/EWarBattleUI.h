/*
 * Declares the battle panel as a Component in namespace EWar.
 */
#pragma once

#include "engine/object/Component.h"

namespace EWar {

class EWarBattleUI : public Component {
 public:
  DESCRIBED(EWarBattleUI)
};

}  // namespace EWar
