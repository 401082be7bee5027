/*
 * Raises the level of a chosen skin with the help of a second one, which may fail. The choice runs
 * through the steps TgtEnhance, TgtRequired and Done: a skin is given to a step by SetCondition,
 * OnConditionChanged stores it in mEnhanceData and redraws that part, and the step that
 * SetCondition returns becomes mCurConditionView. OnEnhanceClick sends both skins, and
 * OnCustomDataChanged tells success from failure by the target's level. mCurTab says whether the
 * bag or the hero's skins are shown, and the two Init overrides do nothing for a tab that isn't
 * current.
 */
#include "heroes/crafting/UISkinEnhanceView.h"

#include "config/items/SkinConf.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "heroes/bag/UIItemRef.h"
#include "heroes/bag/UIRequiredRef.h"
#include "heroes/data/SkinDataManager.h"
#include "heroes/data/cSkinType.h"
#include "heroes/screens/UISkinDialogView.h"
#include "heroes/screens/UISkinEquipView.h"
#include "inventory/items/Equipment.h"
#include "l10n/LangMappingKeys.h"
#include "ui/lists/ZVCustomListView.h"

using Conf::LangMappingKeys;

namespace QuvUI {

DESCRIBE(UISkinEnhanceView, UISmithView) {
  PARTS(tgtSkin, reqSkin, reqResLst, txtRate, uiConditionViews, uiHintRef);
  HANDLERS(OnEnhanceClick, OnCancelTargetSkin, OnCancelRequiredSkin, OnTabBagClick, OnTabHeroClick);
}

// Others grow by experience, and are fed elsewhere.
static bool needsNoExperience(const std::shared_ptr<Inv::Item>& item) {
  const auto skin = std::dynamic_pointer_cast<Inv::SkinData>(item);
  // Null and items that are not skins fail the cast and give false, so DoHeroSkinClick needs no
  // check of its own.
  return skin && skin->GetUpgradeExp() < 1;
}

void UISkinEnhanceView::BeginView() {
  UISmithView::BeginView();
  mEnhanceData = {};
  // Has to come before InitBagView, which returns at once on the other tab and would leave the bag
  // hidden.
  mCurTab = eTabSk::InBag;
  bagView->node().active(false);
  if (equipView) equipView->node().active(false);
  InitBagView();
  // Taken once and kept for later openings. The order matters, as SetHint gives indexes into this
  // list.
  if (mPosSteps.empty()) {
    mPosSteps = {tgtSkin->node().position(), reqSkin->node().position()};
  }
  // The steps need their callback before OnCancelTargetSkin clears the first one, or RefreshTarget
  // would not hear of it and an earlier icon, rate and costs would stay.
  UIConditionView::InitConditionViewLinks(uiConditionViews,
                                          {this, &UISkinEnhanceView::OnConditionChanged});
  OnCancelTargetSkin();
  reqSkin->SetRequiredDesc(false);
}

void UISkinEnhanceView::EndView() { UISmithView::EndView(); }

UISkinEnhanceView::ItemList UISkinEnhanceView::FindBagItems() {
  ItemList items = UISmithView::FindBagItems();
  std::erase_if(items, [](const ItemPtr& item) {
    return !IsSkinOf(item, QuvData::cSkinType::Skin) || !needsNoExperience(item);
  });
  return items;
}

void UISkinEnhanceView::InitBagView() {
  if (mCurTab != eTabSk::InBag) return;
  UISmithView::InitBagView();
  bagView->node().active(true);
}

void UISkinEnhanceView::OnSkinViewClick(ZVItemView* view, UIItemRef* icon) {
  if (view == bagView.get()) {
    DoSkinClick(icon->itRef);
  } else {
    DoHeroSkinClick(icon->itRef);
  }
}

void UISkinEnhanceView::InitEquipView() {
  if (mCurTab != eTabSk::InHero || !equipView) return;
  equipView->node().active(true);  // else it draws nothing
  UISmithView::InitEquipView();
}

bool UISkinEnhanceView::OnCustomDataChanged(QuvData::ServerSkinData* data, const Value& args) {
  UISmithView::OnCustomDataChanged(data, args);
  if (data->code != 0) return true;
  // The override would skip this on the hero tab, and OnTabBagClick only shows the list again
  // without refilling it.
  UISmithView::InitBagView();  // also while the hero's skins are shown
  const ItemPtr target = mEnhanceData.tgtSkin;
  if (!target) return true;
  // Setting the same target once more redraws its icon, costs and rate through RefreshTarget.
  mCurConditionView =
      UIConditionView::FindConditionView(uiConditionViews, "TgtEnhance")->SetCondition(target);
  // Code 0 doesn't mean that the level rose. If it was 3 when asked, 4 is a success and 3 a
  // failure. This reads the item held since the choice, so it counts on that object having been
  // updated by now.
  if (target->level > mAskedLevel) {
    PlaySuccessCfx(tgtSkin->node().parent(), tgtSkin->node().localPosition());
  } else {
    showRedTip(LangMappingKeys::GetString("ITEM_EnhanceFailed"));
  }
  return true;
}

void UISkinEnhanceView::OnEnhanceClick() {
  if (!mEnhanceData.tgtSkin) return showTip("Please select enhance item first!");
  if (!mEnhanceData.reqSkin) return showTip("Please select required item!");
  if (mUiPending) return;
  mAskedLevel = mEnhanceData.tgtSkin->level;
  mUiPending = QuvData::SkinDataManager::Instance()->SendEnhanceLevelSkinEvent(
      mEnhanceData.tgtSkin, mEnhanceData.reqSkin);
}

void UISkinEnhanceView::OnCancelTargetSkin() {
  mCurConditionView = UIConditionView::FindConditionView(uiConditionViews, "TgtEnhance");
  mCurConditionView->ClearCondition();
}

void UISkinEnhanceView::OnCancelRequiredSkin() {
  // Unless both are chosen, the choice starts over at the target.
  if (!mEnhanceData.tgtSkin || !mEnhanceData.reqSkin) return OnCancelTargetSkin();
  mCurConditionView = UIConditionView::FindConditionView(uiConditionViews, "TgtRequired");
  mCurConditionView->ClearCondition();
}

void UISkinEnhanceView::OnTabBagClick() {
  mCurTab = eTabSk::InBag;
  if (equipView) equipView->node().active(false);
  bagView->node().active(true);
}

void UISkinEnhanceView::OnTabHeroClick() {
  mCurTab = eTabSk::InHero;
  bagView->node().active(false);
  InitEquipView();
}

bool UISkinEnhanceView::OnConditionChanged(UIConditionView::cConditionSK kind,
                                           UIConditionView* step) {
  bool goesOn = false;
  if (step->viewName == "TgtEnhance") {
    goesOn = RefreshTarget(kind, step->Data());
  } else if (step->viewName == "TgtRequired") {
    goesOn = RefreshRequired(kind, step->Data());
  } else if (step->viewName == "Done") {
    RefreshRequired(kind, step->Data());  // stays here, where another one can be chosen
  }
  SetHint();
  return goesOn;
}

bool UISkinEnhanceView::RefreshTarget(UIConditionView::cConditionSK kind, const ItemPtr& skin) {
  using enum UIConditionView::cConditionSK;
  if (kind == Clear) {
    // Has to be stored before RefreshEnhanceSkinDesc, which reads the target from mEnhanceData.
    mEnhanceData.tgtSkin = nullptr;
    SetTgtSkinRef(tgtSkin.get(), nullptr);
    ClearResesUi(reqResLst);
    RefreshEnhanceSkinDesc();
  } else if (kind == Set) {
    mEnhanceData.tgtSkin = skin;
    SetTgtSkinRef(tgtSkin.get(), skin);
    RefreshUpRequiredResesUi(skin, reqResLst);
    RefreshEnhanceSkinDesc();
  }
  return true;
}

bool UISkinEnhanceView::RefreshRequired(UIConditionView::cConditionSK kind, const ItemPtr& skin) {
  using enum UIConditionView::cConditionSK;
  if (kind != Clear && kind != Set) return true;
  mEnhanceData.reqSkin = kind == Set ? skin : nullptr;
  SetTgtSkinRef(reqSkin->uiRef.get(), mEnhanceData.reqSkin);
  return true;
}

void UISkinEnhanceView::RefreshEnhanceSkinDesc() {
  const auto skin = std::dynamic_pointer_cast<Inv::SkinData>(mEnhanceData.tgtSkin);
  const auto level = skin ? skin->LevelConf() : nullptr;
  // The rate is kept in hundredths of a percent, and the division drops the rest: 2550 shows as
  // 25%, 50 as 0%. Without a level row the text is empty.
  txtRate->text(level ? std::to_string(level->enhance_rate / 100) + "%" : "");
}

void UISkinEnhanceView::SetHint() {
  uiHintRef.SetHintStep(mPosSteps,
                        {this, [this] {
                           // A required skin gives -1, which is no place in mPosSteps. Otherwise 1
                           // is the place of the required skin, once there is a target, and 0 that
                           // of the target.
                           return mEnhanceData.reqSkin ? -1 : mEnhanceData.tgtSkin ? 1 : 0;
                         }});
}

void UISkinEnhanceView::DoSkinClick(const ItemPtr& skin) {
  if (!skin || skin == mEnhanceData.tgtSkin || skin == mEnhanceData.reqSkin) return;
  const std::string step = mCurConditionView->viewName;
  // At Done a required skin is already chosen, so the dialog gets it along with the one that may
  // replace it.
  const auto dialog = UISkinDialogView::Open(skin, step == "Done" ? mEnhanceData.reqSkin : nullptr);
  if (!dialog) return;
  dialog->SetOptions(
      {this, &UISkinEnhanceView::OnOptionButtonClick},
      {LangMappingKeys::GetString(step == "TgtEnhance" ? "ITEM_Enhance" : "ITEM_Use")}, {});
}

void UISkinEnhanceView::DoHeroSkinClick(const ItemPtr& skin) {
  if (!needsNoExperience(skin)) return;
  // A hero's skin can only become the target, whatever step is current, and is set without a
  // dialog.
  mCurConditionView =
      UIConditionView::FindConditionView(uiConditionViews, "TgtEnhance")->SetCondition(skin);
}

void UISkinEnhanceView::OnOptionButtonClick(const std::shared_ptr<Inv::SkinData>& skin,
                                            const std::string& option) {
  // The text of the button tells whether the skin was picked as the target or as the required one.
  const bool improves = option == LangMappingKeys::ITEM_Enhance();
  if (improves ? skin == mEnhanceData.tgtSkin : !CheckReqSkin(skin)) return;
  mCurConditionView = mCurConditionView->SetCondition(skin);
}

bool UISkinEnhanceView::CheckReqSkin(const ItemPtr& skin) const {
  const auto target = std::dynamic_pointer_cast<Inv::SkinData>(mEnhanceData.tgtSkin);
  if (!target) return false;
  const auto level = target->LevelConf();
  // The target's level row decides by code and level which skins will do. The skin must not be
  // null here.
  if (!level || !level->IsItemUpRequired(skin->item_code, skin->level)) {
    showTip("Can not use this skin!");
    return false;
  }
  // This compares objects, so another skin with the same code and level is accepted.
  if (skin == target || skin == mEnhanceData.reqSkin) {
    showTip("Can not use same skin!");
    return false;
  }
  return true;
}

DESCRIBE_ENUM(UISkinEnhanceView::eTargetStatus) { MEMBERS(None, TgtEnhance, TgtRequired, Done); }

}  // namespace QuvUI
