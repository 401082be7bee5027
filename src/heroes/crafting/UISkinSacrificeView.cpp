#include "heroes/crafting/UISkinSacrificeView.h"

#include "engine/time/Routine.h"

namespace QuvUI {

DESCRIBE(UISkinSacrificeView, Component, IItemClickEvent) {
  PARTS(mListView, btnSacrifice, btnSelectedAll, btnDesc, uiFinalItemRef, uiExpBar);
}

void UISkinSacrificeView::OnItemClickEvent(ZVItemView* /*view*/, UIItemRef* /*icon*/) {
  NOT_BUILT();
}

bool UISkinSacrificeView::OnCustomDataChanged(QuvData::ServerSkinData* /*data*/,
                                              const Value& /*args*/) {
  NOT_BUILT();
}

void UISkinSacrificeView::InitUi() { NOT_BUILT(); }

void UISkinSacrificeView::onStart() { NOT_BUILT(); }

void UISkinSacrificeView::onDestroy() { NOT_BUILT(); }

void UISkinSacrificeView::InitEvents() { NOT_BUILT(); }

void UISkinSacrificeView::ClearEvents() { NOT_BUILT(); }

UISkinSacrificeView::ItemList UISkinSacrificeView::BagItems() const { NOT_BUILT(); }

void UISkinSacrificeView::FillList() { NOT_BUILT(); }

void UISkinSacrificeView::SelectionChanged() { NOT_BUILT(); }

void UISkinSacrificeView::OnSacrificeClick(Node* /*button*/) { NOT_BUILT(); }

void UISkinSacrificeView::OnSelectedAllClick(Node* /*button*/) { NOT_BUILT(); }

void UISkinSacrificeView::FindEffects() { NOT_BUILT(); }

void UISkinSacrificeView::PlayEffects(int /*levels*/) { NOT_BUILT(); }

Routine UISkinSacrificeView::StopEffectsLater() { NOT_BUILT(); }

}  // namespace QuvUI
