/*
 * Describes five buttons, four of them global and BOWallRunes in QuvUI. Only BOBlessing and
 * BOWallRunes list a part, and only BOBlessing has an Init of its own; the others inherit it from
 * BuildingOperate.
 */
#include "base_ui/BOVipShop.h"

DESCRIBE(BOBuyHero, BuildingOperate) { HANDLERS(OnClick); }

void BOBuyHero::OnClick() { NOT_BUILT(); }

DESCRIBE(BOVipShop, BuildingOperate) { HANDLERS(OnClick); }

void BOVipShop::OnClick() { NOT_BUILT(); }

DESCRIBE(BOViewSmithy, BuildingOperate) { HANDLERS(OnClick); }

void BOViewSmithy::OnClick() { NOT_BUILT(); }

DESCRIBE(BOBlessing, BuildingOperate) {
  PARTS(BgSprite);
  HANDLERS(OnClick);
}

void BOBlessing::Init(QELBuilding* /*building*/) { NOT_BUILT(); }

void BOBlessing::OnClick() { NOT_BUILT(); }

namespace QuvUI {

DESCRIBE(BOWallRunes, BuildingOperate) {
  PARTS(txtInfo);
  HANDLERS(OnClick);
}

void BOWallRunes::OnClick() { NOT_BUILT(); }

}  // namespace QuvUI
