#include "shop/vip/VipButton.h"

DESCRIBE(VipButton, Component) {
  PARTS(txtLv);
  HANDLERS(OnVipDataChanged, OnClick);
}

void VipButton::onStart() { NOT_BUILT(); }

void VipButton::onDestroy() { NOT_BUILT(); }

void VipButton::RefreshUI() { NOT_BUILT(); }

void VipButton::OnVipDataChanged(const std::shared_ptr<ZVSnsEvent>& /*request*/) { NOT_BUILT(); }

void VipButton::OnClick() { NOT_BUILT(); }
