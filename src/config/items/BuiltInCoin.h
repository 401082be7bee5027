#pragma once

#include "inventory/Item.h"

namespace Conf {

struct BuiltInCoin : Inv::Item {
  DESCRIBED(BuiltInCoin)
};

}  // namespace Conf
