/*
 * Declares the battle log list as a Component in namespace EWar.
 */
#pragma once

#include "engine/object/Component.h"

namespace EWar {

class EWarBattleEventsUI : public Component {
 public:
  DESCRIBED(EWarBattleEventsUI)
};

}  // namespace EWar
