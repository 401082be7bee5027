#include "heroes/screens/UISkinBagView.h"

namespace QuvUI {

DESCRIBE(UISkinBagView, Component, ICellDropEvent, IItemSwapEvent, IItemClickEvent) {
  PARTS(bagView, equipView, dragRoot, btnSkinSmith);
  HANDLERS(OnPageChanged, OnSortSkinsClick);
}

bool UISkinBagView::OnCustomDataChanged(QuvData::ServerSkinData* /*data*/, const Value& /*args*/) {
  NOT_BUILT();
}

void UISkinBagView::OnCellEvent(ZVItemView* /*view*/, UICell* /*cell*/, UIItemRef* /*dragged*/) {
  NOT_BUILT();
}

void UISkinBagView::OnItemSwapEvent(ZVItemView* /*view*/, UIItemRef* /*target*/,
                                    UIItemRef* /*dragged*/) {
  NOT_BUILT();
}

void UISkinBagView::OnItemClickEvent(ZVItemView* /*view*/, UIItemRef* /*icon*/) { NOT_BUILT(); }

void UISkinBagView::InitData(const std::shared_ptr<HeroData>& /*hero*/) { NOT_BUILT(); }

void UISkinBagView::SetHeroData(const std::shared_ptr<HeroData>& /*hero*/) { NOT_BUILT(); }

void UISkinBagView::OnPageChanged(int /*page*/) { NOT_BUILT(); }

void UISkinBagView::OnSortSkinsClick() { NOT_BUILT(); }

void UISkinBagView::onDestroy() { NOT_BUILT(); }

void UISkinBagView::InitEvents() { NOT_BUILT(); }

void UISkinBagView::ClearEvents() { NOT_BUILT(); }

void UISkinBagView::OnOpenSkinSmith(Node* /*sender*/) { NOT_BUILT(); }

bool UISkinBagView::CheckItemValid(const std::shared_ptr<Inv::Item>& /*item*/) const {
  NOT_BUILT();
}

void UISkinBagView::OnOptionButtonClick(const std::shared_ptr<Inv::SkinData>& /*skin*/,
                                        const std::string& /*caption*/) {
  NOT_BUILT();
}

void UISkinBagView::AskDiscard(const std::shared_ptr<Inv::SkinData>& /*skin*/) { NOT_BUILT(); }

void UISkinBagView::OnDiscardConfirm(bool /*ok*/) { NOT_BUILT(); }

}  // namespace QuvUI
