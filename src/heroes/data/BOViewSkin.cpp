#include "heroes/data/BOViewSkin.h"

namespace QuvData {

DESCRIBE_ENUM(cSkinView) {
  MEMBERS(None, SkinSmith, SkinEvolution, GiftInfo, PopupInfo, SkinGiftInfo);
}

}  // namespace QuvData

namespace QuvUI {

DESCRIBE(BOViewSkin, BuildingOperate) { PARTS(skinView); }

void BOViewSkin::OnClick() { NOT_BUILT(); }

}  // namespace QuvUI
