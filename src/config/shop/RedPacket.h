// Gifts of the new shop that one player shares out among others.
#pragma once

#include "inventory/items/Item.h"

namespace Conf {

struct RedPacket : Inv::Item {
  DESCRIBED(RedPacket)
};

}  // namespace Conf
