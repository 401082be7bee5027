// Refines a skin, which uses up another one.
#pragma once

#include "heroes/crafting/UIConditionView.h"
#include "heroes/crafting/UISmithView.h"
#include "heroes/screens/UISkinHintRef.h"

namespace Inv {
struct SkinData;
}
namespace QuvUI {
class UIItemDesc;
}

namespace QuvUI {

// The base's onDestroy calls EndView, so the override here can also run for a view that was never
// begun.
class UISkinRefineView : public UISmithView {
 public:
  enum class cRefineSk : int { None = 0, SelTgtSkin = 1, SelReqSkin = 2, Done = 3 };

  Ref<UIItemDesc> tgtItemDesc, reqItemDesc;
  UIConditionView::Steps uiConditionViews;  // named after cRefineSk
  UISkinHintRef uiHintRef;

  void BeginView() override;
  void EndView() override;
  // The base's InitBagView lists whatever this returns, so the choice of skins to show belongs
  // here.
  ItemList FindBagItems() override;
  void InitBagView() override;
  void OnSkinViewClick(ZVItemView* view, UIItemRef* icon) override;
  // The base also calls this when the player turns to another hero's page, not just when the view
  // starts.
  void InitEquipView() override;
  // The base's version clears mUiPending. An override that neither calls it nor clears the flag
  // leaves the view waiting.
  bool OnCustomDataChanged(QuvData::ServerSkinData* data, const Value& args) override;

  void OnRefineClick();
  void OnClearTgtSkinClick();
  void OnClearReqSkinClick();
  void OnTabBagClick();
  void OnTabHeroClick();

 private:
  // Shared pointers, so both skins stay alive while they are held here.
  struct RefineData {
    ItemPtr tgtSkin, reqSkin;
  };

  bool OnConditionChanged(UIConditionView::cConditionSK kind, UIConditionView* step);
  void RefreshTarget(UIConditionView::cConditionSK kind, const ItemPtr& skin);
  void RefreshRequired(UIConditionView::cConditionSK kind, const ItemPtr& skin);
  void SetHint();
  void DoSkinClick(const ItemPtr& skin);
  void OnHeroSkinClick(const ItemPtr& skin);
  void OnOptionButtonClick(const std::shared_ptr<Inv::SkinData>& skin, const std::string& option);

  eTabSk mCurTab = eTabSk::InBag;
  // A plain pointer that owns nothing, and null at first.
  UIConditionView* mCurConditionView = nullptr;
  std::vector<Vec3> mPosSteps;  // for the arrow
  RefineData mRefineData;
  DESCRIBED(UISkinRefineView)
};

}  // namespace QuvUI
