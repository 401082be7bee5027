#include "heroes/crafting/UISkinEnhanceView.h"

namespace QuvUI {

DESCRIBE(UISkinEnhanceView, UISmithView) {
  PARTS(tgtSkin, reqSkin, reqResLst, txtRate, uiConditionViews, uiHintRef);
  HANDLERS(OnEnhanceClick, OnCancelTargetSkin, OnCancelRequiredSkin, OnTabBagClick, OnTabHeroClick);
}

void UISkinEnhanceView::BeginView() { NOT_BUILT(); }

void UISkinEnhanceView::EndView() { NOT_BUILT(); }

UISkinEnhanceView::ItemList UISkinEnhanceView::FindBagItems() { NOT_BUILT(); }

void UISkinEnhanceView::InitBagView() { NOT_BUILT(); }

void UISkinEnhanceView::OnSkinViewClick(ZVItemView* /*view*/, UIItemRef* /*icon*/) { NOT_BUILT(); }

void UISkinEnhanceView::InitEquipView() { NOT_BUILT(); }

bool UISkinEnhanceView::OnCustomDataChanged(QuvData::ServerSkinData* /*data*/,
                                            const Value& /*args*/) {
  NOT_BUILT();
}

void UISkinEnhanceView::OnEnhanceClick() { NOT_BUILT(); }

void UISkinEnhanceView::OnCancelTargetSkin() { NOT_BUILT(); }

void UISkinEnhanceView::OnCancelRequiredSkin() { NOT_BUILT(); }

void UISkinEnhanceView::OnTabBagClick() { NOT_BUILT(); }

void UISkinEnhanceView::OnTabHeroClick() { NOT_BUILT(); }

bool UISkinEnhanceView::OnConditionChanged(UIConditionView::cConditionSK /*kind*/,
                                           UIConditionView* /*step*/) {
  NOT_BUILT();
}

bool UISkinEnhanceView::RefreshTarget(UIConditionView::cConditionSK /*kind*/,
                                      const ItemPtr& /*skin*/) {
  NOT_BUILT();
}

bool UISkinEnhanceView::RefreshRequired(UIConditionView::cConditionSK /*kind*/,
                                        const ItemPtr& /*skin*/) {
  NOT_BUILT();
}

void UISkinEnhanceView::RefreshEnhanceSkinDesc() { NOT_BUILT(); }

void UISkinEnhanceView::SetHint() { NOT_BUILT(); }

void UISkinEnhanceView::DoSkinClick(const ItemPtr& /*skin*/) { NOT_BUILT(); }

void UISkinEnhanceView::DoHeroSkinClick(const ItemPtr& /*skin*/) { NOT_BUILT(); }

void UISkinEnhanceView::OnOptionButtonClick(const std::shared_ptr<Inv::SkinData>& /*skin*/,
                                            const std::string& /*option*/) {
  NOT_BUILT();
}

bool UISkinEnhanceView::CheckReqSkin(const ItemPtr& /*skin*/) const { NOT_BUILT(); }

DESCRIBE_ENUM(UISkinEnhanceView::eTargetStatus) { MEMBERS(None, TgtEnhance, TgtRequired, Done); }

}  // namespace QuvUI
