/*
 * Registers the members under the names that the rows carry.
 */
#include "config/shop/ShopCategorySk.h"

namespace Conf {

DESCRIBE_ENUM(ShopCategorySk) {
  MEMBERS(None, RedPacket, Fight, Hero, Building, Consumer, Artifact, Pandora, WallRune, Wings,
          DefenseItem);
}

}  // namespace Conf
