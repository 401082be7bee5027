#include "config/shop/RedPacket.h"

namespace Conf {

DESCRIBE(RedPacket, Inv::Item) {}

}  // namespace Conf
