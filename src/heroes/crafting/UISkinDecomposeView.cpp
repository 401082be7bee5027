#include "heroes/crafting/UISkinDecomposeView.h"

namespace QuvUI {

DESCRIBE(UISkinDecomposeView, UISmithView) {
  PARTS(decView, uiBrokenReses);
  HANDLERS(OnDecomposeClick);
}

void UISkinDecomposeView::BeginView() { NOT_BUILT(); }

void UISkinDecomposeView::EndView() { NOT_BUILT(); }

UISkinDecomposeView::ItemList UISkinDecomposeView::FindBagItems() { NOT_BUILT(); }

void UISkinDecomposeView::OnItemBeforeChanged(ZVItemView* /*view*/, UIItemRef* /*icon*/) {
  NOT_BUILT();
}

void UISkinDecomposeView::OnSkinViewClick(ZVItemView* /*view*/, UIItemRef* /*icon*/) {
  NOT_BUILT();
}

bool UISkinDecomposeView::OnCustomDataChanged(QuvData::ServerSkinData* /*data*/,
                                              const Value& /*args*/) {
  NOT_BUILT();
}

void UISkinDecomposeView::OnDecomposeClick() { NOT_BUILT(); }

void UISkinDecomposeView::ShowSelection() { NOT_BUILT(); }

void UISkinDecomposeView::RefreshYields() { NOT_BUILT(); }

void UISkinDecomposeView::ClearYields() { NOT_BUILT(); }

}  // namespace QuvUI
