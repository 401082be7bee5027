/*
 * Lets the player choose a target skin and a required skin, and sends both to be refined. The
 * choice runs through the steps SelTgtSkin, SelReqSkin and Done: SetCondition gives a skin to a
 * step, OnConditionChanged has it stored in mRefineData and drawn, and the step that comes back
 * becomes mCurConditionView. Bag skins can fill either place, the hero's skins only that of the
 * target. A reply with code 0 starts the choice over and refills the lists.
 */
#include "heroes/crafting/UISkinRefineView.h"

#include "engine/object/Node.h"
#include "heroes/bag/UIItemDesc.h"
#include "heroes/bag/UIItemRef.h"
#include "heroes/data/SkinDataManager.h"
#include "heroes/data/cSkinType.h"
#include "heroes/screens/UISkinDialogView.h"
#include "heroes/screens/UISkinEquipView.h"
#include "inventory/items/Equipment.h"
#include "l10n/LangMappingKeys.h"
#include "ui/lists/ZVCustomListView.h"

using Conf::LangMappingKeys;

namespace QuvUI {

DESCRIBE(UISkinRefineView, UISmithView) {
  PARTS(tgtItemDesc, reqItemDesc, uiConditionViews, uiHintRef);
  HANDLERS(OnRefineClick, OnClearTgtSkinClick, OnClearReqSkinClick, OnTabBagClick, OnTabHeroClick);
}

void UISkinRefineView::BeginView() {
  mRefineData = {};
  // Has to be set before InitBagView, which does nothing unless the bag tab is current.
  mCurTab = eTabSk::InBag;
  UISmithView::BeginView();
  InitBagView();
  // Taken at the first opening and kept. SetHint gives indexes into this list, so the target has
  // to stay first.
  if (mPosSteps.empty()) {
    mPosSteps = {tgtItemDesc->node().position(), reqItemDesc->node().position()};
  }
  UIConditionView::InitConditionViewLinks(uiConditionViews,
                                          {this, &UISkinRefineView::OnConditionChanged});
  // Comes after the steps have got their callback, so that the clearing reaches RefreshTarget and
  // empties the description.
  OnClearTgtSkinClick();
}

void UISkinRefineView::EndView() {
  UISmithView::EndView();
  mRefineData = {};
}

UISkinRefineView::ItemList UISkinRefineView::FindBagItems() {
  ItemList items = UISmithView::FindBagItems();
  FilterItemBySkinType(items, QuvData::cSkinType::Skin);
  return items;
}

void UISkinRefineView::InitBagView() {
  if (mCurTab != eTabSk::InBag) return;
  UISmithView::InitBagView();
  bagView->node().active(true);
}

void UISkinRefineView::OnSkinViewClick(ZVItemView* view, UIItemRef* icon) {
  if (view == bagView.get()) {
    DoSkinClick(icon->itRef);
  } else {
    OnHeroSkinClick(icon->itRef);
  }
}

void UISkinRefineView::InitEquipView() {
  if (mCurTab != eTabSk::InHero || !equipView) return;
  equipView->node().active(true);  // else it draws nothing
  UISmithView::InitEquipView();
}

bool UISkinRefineView::OnCustomDataChanged(QuvData::ServerSkinData* data, const Value& args) {
  UISmithView::OnCustomDataChanged(data, args);
  if (data->code != 0) return true;
  OnClearTgtSkinClick();
  // Calls the base version because the override returns early on the hero tab, and OnTabBagClick
  // would later show the old list without refilling it.
  UISmithView::InitBagView();  // also while the hero's skins are shown
  // Does nothing on the bag tab, as it checks mCurTab itself.
  InitEquipView();
  PlaySuccessCfx(tgtItemDesc->node().parent(), tgtItemDesc->node().localPosition());
  return true;
}

void UISkinRefineView::OnRefineClick() {
  if (!mRefineData.tgtSkin || !mRefineData.reqSkin) return;
  QuvData::SkinDataManager::Instance()->SendRefineSkinEvent(mRefineData.tgtSkin,
                                                            mRefineData.reqSkin);
}

void UISkinRefineView::OnClearTgtSkinClick() {
  mCurConditionView = UIConditionView::FindConditionView(uiConditionViews, "SelTgtSkin");
  mCurConditionView->ClearCondition();
}

void UISkinRefineView::OnClearReqSkinClick() {
  // The required skin comes second, so without a target the choice goes back to the first step.
  if (!mRefineData.tgtSkin) return OnClearTgtSkinClick();
  mCurConditionView = UIConditionView::FindConditionView(uiConditionViews, "SelReqSkin");
  mCurConditionView->ClearCondition();
}

void UISkinRefineView::OnTabBagClick() {
  mCurTab = eTabSk::InBag;
  if (equipView) equipView->node().active(false);
  bagView->node().active(true);
}

void UISkinRefineView::OnTabHeroClick() {
  mCurTab = eTabSk::InHero;
  // Only hides the bag; its list is kept for OnTabBagClick to show again.
  bagView->node().active(false);
  InitEquipView();
}

bool UISkinRefineView::OnConditionChanged(UIConditionView::cConditionSK kind,
                                          UIConditionView* step) {
  using enum UIConditionView::cConditionSK;
  if (step->viewName == "SelTgtSkin") {
    RefreshTarget(kind, step->Data());
  } else if (step->viewName == "SelReqSkin" || (step->viewName == "Done" && kind == Set)) {
    // A Set at Done replaces the required skin. A Clear at Done is passed over, so the skin chosen
    // before it stays.
    RefreshRequired(kind, step->Data());
  }
  SetHint();
  return true;
}

void UISkinRefineView::RefreshTarget(UIConditionView::cConditionSK kind, const ItemPtr& skin) {
  using enum UIConditionView::cConditionSK;
  // Other kinds have to stop here, or the next line would take them for a Clear and drop the skin.
  if (kind != Clear && kind != Set) return;
  mRefineData.tgtSkin = kind == Set ? skin : nullptr;
  SetTgtSkinRef(tgtItemDesc->uiRef.get(), mRefineData.tgtSkin);
  tgtItemDesc->Refresh(mRefineData.tgtSkin, nullptr);
}

void UISkinRefineView::RefreshRequired(UIConditionView::cConditionSK kind, const ItemPtr& skin) {
  using enum UIConditionView::cConditionSK;
  if (kind != Clear && kind != Set) return;
  mRefineData.reqSkin = kind == Set ? skin : nullptr;
  SetTgtSkinRef(reqItemDesc->uiRef.get(), mRefineData.reqSkin);
  // The target is passed along with the required skin, so mRefineData.tgtSkin has to be up to date
  // before this runs.
  reqItemDesc->Refresh(mRefineData.reqSkin, mRefineData.tgtSkin);
}

void UISkinRefineView::SetHint() {
  uiHintRef.SetHintStep(mPosSteps, {this, [this] {
                                      // A required skin gives -1, which is no place in mPosSteps.
                                      // Without one, 1 is its place, given once there is a target,
                                      // and 0 is the target's.
                                      return mRefineData.reqSkin ? -1 : mRefineData.tgtSkin ? 1 : 0;
                                    }});
}

void UISkinRefineView::DoSkinClick(const ItemPtr& skin) {
  // Compares objects, so a different skin of the same kind and level can still be chosen.
  if (!skin || skin == mRefineData.tgtSkin || skin == mRefineData.reqSkin) return;
  // Until there is a required skin, a click fills the current step at once: first the target, then
  // the required skin. After that it only opens the dialog, and the button there makes the change.
  if (!mRefineData.reqSkin) {
    mCurConditionView = mCurConditionView->SetCondition(skin);
  } else if (const auto dialog = UISkinDialogView::Open(skin, mRefineData.reqSkin)) {
    dialog->SetOptions({this, &UISkinRefineView::OnOptionButtonClick},
                       {LangMappingKeys::ITEM_Use()}, {});
  }
}

void UISkinRefineView::OnHeroSkinClick(const ItemPtr& skin) {
  if (!skin) return;
  // Looks up the first step instead of using the current one, so a click on a hero's skin sets the
  // target at whatever stage it comes.
  mCurConditionView =
      UIConditionView::FindConditionView(uiConditionViews, "SelTgtSkin")->SetCondition(skin);
}

void UISkinRefineView::OnOptionButtonClick(const std::shared_ptr<Inv::SkinData>& skin,
                                           const std::string& /*option*/) {
  // Uses the step that is current when the button is pressed, which need not be the one at which
  // the dialog was opened.
  mCurConditionView = mCurConditionView->SetCondition(skin);
}

// The same names are used as strings to find the steps, so a rename has to cover both.
DESCRIBE_ENUM(UISkinRefineView::cRefineSk) { MEMBERS(None, SelTgtSkin, SelReqSkin, Done); }

}  // namespace QuvUI
