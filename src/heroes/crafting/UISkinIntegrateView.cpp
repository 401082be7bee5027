#include "heroes/crafting/UISkinIntegrateView.h"

namespace QuvUI {

DESCRIBE(UISkinIntegrateView, UISmithView) {
  PARTS(reqSkinView, tgtBooks, reqSkin, uiResReqLst, uiConditionViews, uiHintRef);
  HANDLERS(OnIntegrateClick, OnClearBookClick, OnClearReqClick, OnReqSkinClick);
}

void UISkinIntegrateView::BeginView() { NOT_BUILT(); }

void UISkinIntegrateView::EndView() { NOT_BUILT(); }

UISkinIntegrateView::ItemList UISkinIntegrateView::FindBagItems() { NOT_BUILT(); }

void UISkinIntegrateView::OnSkinViewClick(ZVItemView* /*view*/, UIItemRef* /*icon*/) {
  NOT_BUILT();
}

bool UISkinIntegrateView::OnCustomDataChanged(QuvData::ServerSkinData* /*data*/,
                                              const Value& /*args*/) {
  NOT_BUILT();
}

void UISkinIntegrateView::OnIntegrateClick() { NOT_BUILT(); }

void UISkinIntegrateView::OnClearBookClick() { NOT_BUILT(); }

void UISkinIntegrateView::OnClearReqClick() { NOT_BUILT(); }

void UISkinIntegrateView::OnReqSkinClick(UIItemRef* /*icon*/) { NOT_BUILT(); }

UISkinIntegrateView::ItemList UISkinIntegrateView::FindReqItems() { NOT_BUILT(); }

bool UISkinIntegrateView::OnConditionChanged(UIConditionView::cConditionSK /*kind*/,
                                             UIConditionView* /*step*/) {
  NOT_BUILT();
}

bool UISkinIntegrateView::RefreshBook(UIConditionView::cConditionSK /*kind*/,
                                      const ItemPtr& /*book*/) {
  NOT_BUILT();
}

bool UISkinIntegrateView::RefreshRequired(UIConditionView::cConditionSK /*kind*/,
                                          const ItemPtr& /*skin*/) {
  NOT_BUILT();
}

void UISkinIntegrateView::SetHint() { NOT_BUILT(); }

void UISkinIntegrateView::SetConditionSkin(const ItemPtr& /*skin*/) { NOT_BUILT(); }

UISkinIntegrateView::eHintSk UISkinIntegrateView::SetTgtBook(const ItemPtr& /*book*/) {
  NOT_BUILT();
}

UISkinIntegrateView::eHintSk UISkinIntegrateView::SetReqSkin(const ItemPtr& /*skin*/) {
  NOT_BUILT();
}

void UISkinIntegrateView::OnOptionButtonClick(const std::shared_ptr<Inv::SkinData>& /*skin*/,
                                              const std::string& /*option*/) {
  NOT_BUILT();
}

DESCRIBE_ENUM(UISkinIntegrateView::cIntegrateSk) { MEMBERS(None, SetBooks, SetRequired, Done); }

DESCRIBE_ENUM(UISkinIntegrateView::eHintSk) {
  MEMBERS(None, NotBook, NotSkin, NotEnoughLv, NotEnoughRes, Done);
}

}  // namespace QuvUI
