#include "heroes/screens/UIFollowHeroView.h"

namespace QuvUI {

DESCRIBE(UIFollowHeroView, Component, HeroIcon_IFollowVerify) {
  PARTS(uiHint, pfbMasterIcon, pfbFollowIcon, selCursor, txtFollowNum, goPopupInfo, popupOffset,
        txtFollowName, txtAbility, txtFollowAtk, txtFollowHp);
  HANDLERS(OnInfoClick, OnInfoCloseClick, OnCloseClick, OnCloseAllClick);
}

Ref<UIFollowHeroView> UIFollowHeroView::Open(HeroUI* /*heroUI*/) { NOT_BUILT(); }

void UIFollowHeroView::LoadHeros(HeroUI* /*heroUI*/) { NOT_BUILT(); }

bool UIFollowHeroView::IsMax() { NOT_BUILT(); }

void UIFollowHeroView::OnInfoClick() { NOT_BUILT(); }

void UIFollowHeroView::OnInfoCloseClick() { NOT_BUILT(); }

void UIFollowHeroView::OnCloseClick() { NOT_BUILT(); }

void UIFollowHeroView::OnCloseAllClick() { NOT_BUILT(); }

UIFollowHeroView::Icons UIFollowHeroView::FillHeroList(
    const std::vector<std::shared_ptr<HeroData>>& /*heroes*/, HeroIcon* /*pfb*/,
    const HeroIcon::IconDlg& /*onClick*/) {
  NOT_BUILT();
}

void UIFollowHeroView::SetCursor(HeroIcon* /*icon*/) { NOT_BUILT(); }

void UIFollowHeroView::SetFollowHeroDesc() { NOT_BUILT(); }

bool UIFollowHeroView::DoCommonHeroIcon(const Icons& /*list*/, HeroIcon* /*icon*/) { NOT_BUILT(); }

void UIFollowHeroView::OnMainHeroIconClick(HeroIcon* /*icon*/) { NOT_BUILT(); }

void UIFollowHeroView::OnFollowHeroIconClick(HeroIcon* /*icon*/) { NOT_BUILT(); }

void UIFollowHeroView::ShowFollowInfo(HeroIcon* /*icon*/) { NOT_BUILT(); }

void UIFollowHeroView::SetFollowInfoDesc(int /*heroId*/) { NOT_BUILT(); }

void UIFollowHeroView::OnFollowDataReceived(
    const std::shared_ptr<QuvData::ServerFollowData>& /*reply*/) {
  NOT_BUILT();
}

}  // namespace QuvUI
