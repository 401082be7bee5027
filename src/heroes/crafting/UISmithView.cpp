#include "heroes/crafting/UISmithView.h"

namespace QuvUI {

DESCRIBE_ENUM(UISmithView_eTabSk) { MEMBERS(InBag, InHero); }

DESCRIBE(UISmithView, Component, IItemClickEvent) {
  PARTS(bagView, equipView, mPageHero, pfbSkin, mCanSelBagItem);
}

void UISmithView::OnItemBeforeClickEvent(ZVItemView* /*view*/, UIItemRef* /*icon*/) { NOT_BUILT(); }

void UISmithView::OnItemClickEvent(ZVItemView* /*view*/, UIItemRef* /*icon*/) { NOT_BUILT(); }

void UISmithView::onStart() { NOT_BUILT(); }

void UISmithView::onDestroy() { NOT_BUILT(); }

void UISmithView::BeginView() { NOT_BUILT(); }

void UISmithView::EndView() { NOT_BUILT(); }

UISmithView::ItemList UISmithView::FindBagItems() { NOT_BUILT(); }

void UISmithView::InitBagData() { NOT_BUILT(); }

void UISmithView::InitBagView() { NOT_BUILT(); }

void UISmithView::OnItemBeforeChanged(ZVItemView* /*view*/, UIItemRef* /*icon*/) { NOT_BUILT(); }

void UISmithView::InitHeroData() { NOT_BUILT(); }

void UISmithView::InitEquipView() { NOT_BUILT(); }

bool UISmithView::OnCustomDataChanged(QuvData::ServerSkinData* /*data*/, const Value& /*args*/) {
  NOT_BUILT();
}

void UISmithView::RefreshResesUi(const std::string& /*guid*/, const Cells& /*cells*/,
                                 const std::vector<ResConfig>& /*resources*/) {
  NOT_BUILT();
}

void UISmithView::RefreshUpRequiredResesUi(const ItemPtr& /*item*/, const Cells& /*cells*/) {
  NOT_BUILT();
}

void UISmithView::RefreshIntegratedResesUi(const ItemPtr& /*item*/, const Cells& /*cells*/) {
  NOT_BUILT();
}

void UISmithView::ClearResesUi(const Cells& /*cells*/) { NOT_BUILT(); }

void UISmithView::SetSelectedListView(ZVCustomListView* /*list*/, const ItemPtr& /*item*/,
                                      bool /*selected*/) {
  NOT_BUILT();
}

void UISmithView::SetSelectedBagView(const ItemPtr& /*item*/, bool /*selected*/) { NOT_BUILT(); }

void UISmithView::SetTgtSkinRefByListView(ZVCustomListView* /*list*/, UIItemRef* /*icon*/,
                                          const ItemPtr& /*item*/) {
  NOT_BUILT();
}

void UISmithView::SetTgtSkinRef(UIItemRef* /*icon*/, const ItemPtr& /*item*/) { NOT_BUILT(); }

void UISmithView::FilterItemBySkinType(ItemList& /*list*/, QuvData::cSkinType /*type*/) {
  NOT_BUILT();
}

void UISmithView::PlaySuccessCfx(Node* /*root*/, Vec3 /*position*/) { NOT_BUILT(); }

void UISmithView::OnHeroPageChanged(int /*page*/) { NOT_BUILT(); }

void UISmithView::ShowHero() { NOT_BUILT(); }

void UISmithView::OnCfxFinished() { NOT_BUILT(); }

}  // namespace QuvUI
