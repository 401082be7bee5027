/*
 * Describes a component that is also an observer. Its parts are bound by explicit paths, and its
 * handlers cover data changes as well as clicks.
 */
#include "ui/WonderUI.h"

namespace QuvUI {

DESCRIBE(WonderUI, Component, Gof::IQelObserver) {
  // Each path runs from parent to child, split by slashes. A node renamed or moved on the way,
  // such as txtCurrency, needs the same change in both paths that pass through it.
  PART(txtGold, "AnchorTopLeft/txtCurrency/txtGold");
  PART(txtSilver, "AnchorTopLeft/txtCurrency/txtSilver");
  PART(txtRoot, "AnchorTopLeft");
  PART(btnShop, "ARC/btnShop");
  PART(btnReload, "ABC/btnReload");
  HANDLERS(OnDataChanged, OnClickWonderReturn, OnShopClick, OnReloadClick, OnReloadDataReceived);
}

WonderUI* WonderUI::sInstance() { NOT_BUILT(); }

WonderUI* WonderUI::Open(Node* /*tRoot*/) { NOT_BUILT(); }

void WonderUI::SetShopView() { NOT_BUILT(); }

void WonderUI::OnDataChanged() { NOT_BUILT(); }

void WonderUI::ShowReload(QuvLua::WonderBuilding* /*bld*/) { NOT_BUILT(); }

void WonderUI::HideReload() { NOT_BUILT(); }

void WonderUI::OnClickWonderReturn() { NOT_BUILT(); }

void WonderUI::OnShopClick() { NOT_BUILT(); }

void WonderUI::OnReloadClick() { NOT_BUILT(); }

void WonderUI::OnReloadDataReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

void WonderUI::onWake() { NOT_BUILT(); }

void WonderUI::onDestroy() { NOT_BUILT(); }

}  // namespace QuvUI
