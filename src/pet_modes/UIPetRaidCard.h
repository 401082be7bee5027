/*
 * Declares a card that works as a scroll item.
 */
#pragma once

#include "ui/ScrollItem.h"

namespace QelPet {

class UIPetRaidCard : public ZVTools::ScrollItem {
 public:
  DESCRIBED(UIPetRaidCard)
};

}  // namespace QelPet
