#include "base_ui/BOVipShop.h"

DESCRIBE(BOBlessing, BuildingOperate) {}

DESCRIBE(BOBuyHero, BuildingOperate) {}

DESCRIBE(BOViewSmithy, BuildingOperate) {}

DESCRIBE(BOVipShop, BuildingOperate) {}

namespace QuvUI {

DESCRIBE(BOWallRunes, BuildingOperate) {}

}  // namespace QuvUI
