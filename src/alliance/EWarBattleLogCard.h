/*
 * Declares the battle log row as a ZVTools::ScrollItem.
 */
#pragma once

#include "ui/ScrollItem.h"

namespace EWar {

class EWarBattleLogCard : public ZVTools::ScrollItem {
 public:
  DESCRIBED(EWarBattleLogCard)
};

}  // namespace EWar
