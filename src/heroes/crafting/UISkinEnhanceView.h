// Raises the level of a skin, which uses up another one.
#pragma once

#include "heroes/crafting/UIConditionView.h"
#include "heroes/crafting/UISmithView.h"
#include "heroes/screens/UISkinHintRef.h"

class Label;
namespace Inv {
struct SkinData;
}

namespace QuvUI {

class UISkinEnhanceView : public UISmithView {
 public:
  // The steps in their order. The code looks them up by these names, written as strings and
  // compared with viewName, so a rename has to be made in all these places.
  enum class eTargetStatus : int { None = -1, TgtEnhance = 0, TgtRequired = 1, Done = 2 };

  Ref<UIItemRef> tgtSkin;
  Ref<UIRequiredRef> reqSkin;
  Cells reqResLst;
  Ref<Label> txtRate;
  UIConditionView::Steps uiConditionViews;  // named after eTargetStatus
  UISkinHintRef uiHintRef;

  void BeginView() override;
  void EndView() override;
  ItemList FindBagItems() override;
  void InitBagView() override;
  void OnSkinViewClick(ZVItemView* view, UIItemRef* icon) override;
  void InitEquipView() override;
  bool OnCustomDataChanged(QuvData::ServerSkinData* data, const Value& args) override;

  void OnEnhanceClick();
  void OnCancelTargetSkin();
  void OnCancelRequiredSkin();
  void OnTabBagClick();
  void OnTabHeroClick();

 private:
  // Null means not chosen yet. OnEnhanceClick sends nothing until both are set.
  struct EnhanceData {
    ItemPtr tgtSkin, reqSkin;
  };

  // Called back by the steps. The result says whether the choice may go on to the next step.
  bool OnConditionChanged(UIConditionView::cConditionSK kind, UIConditionView* step);
  bool RefreshTarget(UIConditionView::cConditionSK kind, const ItemPtr& skin);
  bool RefreshRequired(UIConditionView::cConditionSK kind, const ItemPtr& skin);
  void RefreshEnhanceSkinDesc();
  void SetHint();
  void DoSkinClick(const ItemPtr& skin);
  void DoHeroSkinClick(const ItemPtr& skin);
  void OnOptionButtonClick(const std::shared_ptr<Inv::SkinData>& skin, const std::string& option);
  // Shows a tip when it refuses a skin, but is silent when there is no target.
  bool CheckReqSkin(const ItemPtr& skin) const;

  eTabSk mCurTab = eTabSk::InBag;
  // Not owned; it is one of the steps in uiConditionViews. Null until BeginView has run, and
  // DoSkinClick relies on it being set.
  UIConditionView* mCurConditionView = nullptr;
  std::vector<Vec3> mPosSteps;  // for the arrow
  EnhanceData mEnhanceData;
  // Noted just before the send, so that the reply can be measured against it.
  int mAskedLevel = 0;  // of the skin when it was to rise
  DESCRIBED(UISkinEnhanceView)
};

}  // namespace QuvUI
