/*
 * Declares the pet shop's card as a scroll item.
 */
#pragma once

#include "ui/ScrollItem.h"

namespace QelPet {

class UIPetShopItemCard : public ZVTools::ScrollItem {
 public:
  DESCRIBED(UIPetShopItemCard)
};

}  // namespace QelPet
