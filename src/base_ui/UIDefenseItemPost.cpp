/*
 * Describes a component with three parts and five handlers, bound by name. Each method body is
 * NOT_BUILT() alone, so the building, card, message and reply that are passed in stay unread.
 */
#include "base_ui/UIDefenseItemPost.h"

namespace QuvUI {

DESCRIBE(UIDefenseItemPost, Component) {
  PARTS(selGo, btnSelConfirm, pfbAcc);
  HANDLERS(OnDefenseItemClick, OnSelectConfirmClick, OnSetDefenseItemConfirm,
           OnEquipDefenseItemReceived, OnCloseClick);
}

// This method, Open, GetEmptyCard and NewDefenseItemCard have results but no return statement, so
// a body that replaces the macro must return on each path.
UIDefenseItemPost* UIDefenseItemPost::sInstance() { NOT_BUILT(); }

UIDefenseItemPost* UIDefenseItemPost::Open(QELBuilding* /*bld*/) { NOT_BUILT(); }

void UIDefenseItemPost::Close() { NOT_BUILT(); }

void UIDefenseItemPost::OnDefenseItemClick(BOAccItem* /*card*/) { NOT_BUILT(); }

void UIDefenseItemPost::OnSelectConfirmClick() { NOT_BUILT(); }

void UIDefenseItemPost::OnSetDefenseItemConfirm(const std::string& /*msg*/) { NOT_BUILT(); }

void UIDefenseItemPost::OnEquipDefenseItemReceived(
    const std::shared_ptr<QuvData::ServerDefenseItemData>& /*reply*/) {
  NOT_BUILT();
}

void UIDefenseItemPost::OnCloseClick() { NOT_BUILT(); }

void UIDefenseItemPost::InitUiRoots() { NOT_BUILT(); }

Ref<BOAccItem> UIDefenseItemPost::GetEmptyCard() const { NOT_BUILT(); }

Ref<BOAccItem> UIDefenseItemPost::NewDefenseItemCard(const QuvData::EquipDefenseItem& /*item*/) {
  NOT_BUILT();
}

}  // namespace QuvUI
