#pragma once

#include "inventory/Item.h"

namespace Conf {

struct RedPacket : Inv::Item {
  DESCRIBED(RedPacket)
};

}  // namespace Conf
