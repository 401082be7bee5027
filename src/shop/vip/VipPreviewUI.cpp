#include "shop/vip/VipPreviewUI.h"

DESCRIBE(VipPreviewUI::UIVipBar) { FIELDS(txtVipVal, txtVipPro, sliderVip); }

void VipPreviewUI_UIVipBar::RefreshUI(int /*curCost*/) { NOT_BUILT(); }

DESCRIBE(VipPreviewUI, Component) {
  PARTS(RootPrevileges, pfbCard, vipBar, mCurve);
  HANDLERS(OnPreClick, OnNextClick, OnRechargeClick);
}

Ref<VipPreviewUI> VipPreviewUI::Open(Node* /*parent*/, int /*cost*/) { NOT_BUILT(); }

void VipPreviewUI::onWake() { NOT_BUILT(); }

void VipPreviewUI::onStart() { NOT_BUILT(); }

void VipPreviewUI::onFrame() { NOT_BUILT(); }

void VipPreviewUI::onDestroy() { NOT_BUILT(); }

void VipPreviewUI::RefreshUI(const Conf::Rows<Conf::VipConf>& /*table*/) { NOT_BUILT(); }

void VipPreviewUI::ClearVipCards() { NOT_BUILT(); }

void VipPreviewUI::Close() { NOT_BUILT(); }

void VipPreviewUI::OnPreClick() { NOT_BUILT(); }

void VipPreviewUI::OnNextClick() { NOT_BUILT(); }

void VipPreviewUI::OnRechargeClick() { NOT_BUILT(); }

void VipPreviewUI::MoveToCurVipPage(int /*cost*/) { NOT_BUILT(); }

DESCRIBE_ENUM(VipPreviewUI::PreviewSk) { MEMBERS(None, Moving, Done); }
