#include "heroes/crafting/UISkinRefineView.h"

namespace QuvUI {

DESCRIBE(UISkinRefineView, UISmithView) {
  PARTS(tgtItemDesc, reqItemDesc, uiConditionViews, uiHintRef);
  HANDLERS(OnRefineClick, OnClearTgtSkinClick, OnClearReqSkinClick, OnTabBagClick, OnTabHeroClick);
}

void UISkinRefineView::BeginView() { NOT_BUILT(); }

void UISkinRefineView::EndView() { NOT_BUILT(); }

UISkinRefineView::ItemList UISkinRefineView::FindBagItems() { NOT_BUILT(); }

void UISkinRefineView::InitBagView() { NOT_BUILT(); }

void UISkinRefineView::OnSkinViewClick(ZVItemView* /*view*/, UIItemRef* /*icon*/) { NOT_BUILT(); }

void UISkinRefineView::InitEquipView() { NOT_BUILT(); }

bool UISkinRefineView::OnCustomDataChanged(QuvData::ServerSkinData* /*data*/,
                                           const Value& /*args*/) {
  NOT_BUILT();
}

void UISkinRefineView::OnRefineClick() { NOT_BUILT(); }

void UISkinRefineView::OnClearTgtSkinClick() { NOT_BUILT(); }

void UISkinRefineView::OnClearReqSkinClick() { NOT_BUILT(); }

void UISkinRefineView::OnTabBagClick() { NOT_BUILT(); }

void UISkinRefineView::OnTabHeroClick() { NOT_BUILT(); }

bool UISkinRefineView::OnConditionChanged(UIConditionView::cConditionSK /*kind*/,
                                          UIConditionView* /*step*/) {
  NOT_BUILT();
}

void UISkinRefineView::RefreshTarget(UIConditionView::cConditionSK /*kind*/,
                                     const ItemPtr& /*skin*/) {
  NOT_BUILT();
}

void UISkinRefineView::RefreshRequired(UIConditionView::cConditionSK /*kind*/,
                                       const ItemPtr& /*skin*/) {
  NOT_BUILT();
}

void UISkinRefineView::SetHint() { NOT_BUILT(); }

void UISkinRefineView::DoSkinClick(const ItemPtr& /*skin*/) { NOT_BUILT(); }

void UISkinRefineView::OnHeroSkinClick(const ItemPtr& /*skin*/) { NOT_BUILT(); }

void UISkinRefineView::OnOptionButtonClick(const std::shared_ptr<Inv::SkinData>& /*skin*/,
                                           const std::string& /*option*/) {
  NOT_BUILT();
}

DESCRIBE_ENUM(UISkinRefineView::cRefineSk) { MEMBERS(None, SelTgtSkin, SelReqSkin, Done); }

}  // namespace QuvUI
