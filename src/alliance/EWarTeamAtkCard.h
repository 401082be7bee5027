/*
 * Declares EWarTeamAtkCard as a ScrollItem; its members come in through DESCRIBED.
 */
#pragma once

#include "ui/ScrollItem.h"

namespace EWar {

class EWarTeamAtkCard : public ZVTools::ScrollItem {
 public:
  DESCRIBED(EWarTeamAtkCard)
};

}  // namespace EWar
