/*
 * Declares EWarTeamDefCard as a ScrollItem; its members come in through DESCRIBED.
 */
#pragma once

#include "ui/ScrollItem.h"

namespace EWar {

class EWarTeamDefCard : public ZVTools::ScrollItem {
 public:
  DESCRIBED(EWarTeamDefCard)
};

}  // namespace EWar
