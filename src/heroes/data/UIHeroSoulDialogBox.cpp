#include "heroes/data/UIHeroSoulDialogBox.h"

namespace QuvUI {

DESCRIBE(UIHeroSoulDialogBox, Component) {
  PARTS(uiHint, txtName, pfbSoulRef, txtPropDesc, txtAtName, txtDtName, txtSkillName, btnDiscard,
        btnUpStar, btnCompound);
  HANDLERS(OnUpStarClick, OnDiscardClick, OnCompoundClick, OnHeroSoulInfoClick, OnCloseClick);
}

bool UIHeroSoulDialogBox::Open(const std::shared_ptr<Inv::Item>& /*item*/,
                               const ItemDlg& /*onDiscard*/) {
  NOT_BUILT();
}

void UIHeroSoulDialogBox::Close() { NOT_BUILT(); }

void UIHeroSoulDialogBox::InitView(const std::shared_ptr<Inv::Item>& /*item*/) { NOT_BUILT(); }

void UIHeroSoulDialogBox::RefreshUi() { NOT_BUILT(); }

void UIHeroSoulDialogBox::OnUpStarClick() { NOT_BUILT(); }

void UIHeroSoulDialogBox::OnDiscardClick() { NOT_BUILT(); }

void UIHeroSoulDialogBox::OnCompoundClick() { NOT_BUILT(); }

void UIHeroSoulDialogBox::OnHeroSoulInfoClick() { NOT_BUILT(); }

void UIHeroSoulDialogBox::OnCloseClick() { NOT_BUILT(); }

void UIHeroSoulDialogBox::onDestroy() { NOT_BUILT(); }

void UIHeroSoulDialogBox::SetDesc() { NOT_BUILT(); }

void UIHeroSoulDialogBox::SetButtons() { NOT_BUILT(); }

void UIHeroSoulDialogBox::OnUpStarReceived(
    const std::shared_ptr<QuvData::ServerHeroSoulData>& /*reply*/) {
  NOT_BUILT();
}

}  // namespace QuvUI
