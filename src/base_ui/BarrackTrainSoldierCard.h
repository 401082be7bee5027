/*
 * Declares BarrackTrainSoldierCard, which derives from ACustomCard rather than directly from
 * Component.
 */
#pragma once

#include "base_ui/ACustomCard.h"

namespace QuvUI {

class BarrackTrainSoldierCard : public ACustomCard {
 public:
  DESCRIBED(BarrackTrainSoldierCard)
};

}  // namespace QuvUI
