#include "heroes/crafting/UISkinCompoundView.h"

namespace QuvUI {

DESCRIBE(UISkinCompoundView, UISmithView) {
  PARTS(tgtSkinSoul, tgtSkinDesc);
  HANDLERS(OnCompoundClick);
}

void UISkinCompoundView::BeginView() { NOT_BUILT(); }

void UISkinCompoundView::EndView() { NOT_BUILT(); }

UISkinCompoundView::ItemList UISkinCompoundView::FindBagItems() { NOT_BUILT(); }

void UISkinCompoundView::InitBagData() { NOT_BUILT(); }

void UISkinCompoundView::InitBagView() { NOT_BUILT(); }

void UISkinCompoundView::OnSkinViewClick(ZVItemView* /*view*/, UIItemRef* /*icon*/) { NOT_BUILT(); }

bool UISkinCompoundView::OnCustomDataChanged(QuvData::ServerSkinData* /*data*/,
                                             const Value& /*args*/) {
  NOT_BUILT();
}

void UISkinCompoundView::OnCompoundClick() { NOT_BUILT(); }

void UISkinCompoundView::ShowExtraValues() { NOT_BUILT(); }

}  // namespace QuvUI
