// The buttons of the smithy for skins.
#pragma once

#include "base_ui/building_buttons/BuildingOperate.h"

namespace QuvData {

enum class cSkinView : int {
  None = 0,
  SkinSmith = 1,
  SkinEvolution = 2,
  GiftInfo = 3,
  PopupInfo = 4,
  SkinGiftInfo = 5
};

}  // namespace QuvData

namespace QuvUI {

class BOViewSkin : public BuildingOperate {
 public:
  QuvData::cSkinView skinView = QuvData::cSkinView::None;

  void OnClick() override;
  std::string type() const override { return "OPERATE_ViewSkin"; }
  DESCRIBED(BOViewSkin)
};

}  // namespace QuvUI
