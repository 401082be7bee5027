#include "shop/vip/VipPanel.h"

DESCRIBE(VipPanel, QuvUIBase) {
  PARTS(leftArrow, rightArrow, leftPart, rightPart, moveObject, movePanel, label_title,
        btn_recharge, exp_foreground, label_nextIntro, label_vipIcon, pfbPage, pageRoot,
        pfbPrevilege, vipPackIntroPanel);
  HANDLERS(OnPopPackInformation, OnPackClose, OnRightArrowClick, OnLeftArrowClick, OnClickRecharge,
           OnCloseClick);
}

void VipPanel::OnPopPackInformation() { NOT_BUILT(); }

void VipPanel::OnPackClose() { NOT_BUILT(); }

void VipPanel::OnRightArrowClick() { NOT_BUILT(); }

void VipPanel::OnLeftArrowClick() { NOT_BUILT(); }

void VipPanel::OnClickRecharge() { NOT_BUILT(); }

void VipPanel::OnCloseClick() { NOT_BUILT(); }

void VipPanel::OnOpen() { NOT_BUILT(); }
