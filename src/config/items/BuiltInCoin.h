// An item of a kind that never lies in the bag.
#pragma once

#include "inventory/items/Item.h"

namespace Conf {

struct BuiltInCoin : Inv::Item {
  virtual bool CanAddToBag() const { return false; }
  DESCRIBED(BuiltInCoin)
};

}  // namespace Conf
