/*
 * Opens the skin screen that the button's own skinView names, each time the button is clicked.
 */
#include "heroes/data/BOViewSkin.h"

#include "heroes/screens/SkinScreens.h"

namespace QuvData {

DESCRIBE_ENUM(cSkinView) {
  MEMBERS(None, SkinSmith, SkinEvolution, GiftInfo, PopupInfo, SkinGiftInfo);
}

}  // namespace QuvData

namespace QuvUI {

DESCRIBE(BOViewSkin, BuildingOperate) { PARTS(skinView); }

void BOViewSkin::OnClick() { openSkinScreen(skinView); }

}  // namespace QuvUI
