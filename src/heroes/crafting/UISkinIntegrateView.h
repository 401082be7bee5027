// Turns a skin into another one, as a book says.
#pragma once

#include "heroes/crafting/UIConditionView.h"
#include "heroes/crafting/UISmithView.h"
#include "heroes/screens/UISkinHintRef.h"

namespace Inv {
struct SkinData;
}
namespace QuvUI {
class UISkinRef;
}

namespace QuvUI {

class UISkinIntegrateView : public UISmithView {
 public:
  // The steps in their order. The code finds them by these names as strings in viewName, so both
  // have to be changed together.
  enum class cIntegrateSk : int { None = 0, SetBooks = 1, SetRequired = 2, Done = 3 };
  enum class eHintSk : int {  // what is wrong with a choice
    None = 0,
    NotBook = 1,
    // Also the answer when no book is chosen, or when the book has no config row.
    NotSkin = 2,
    NotEnoughLv = 3,
    NotEnoughRes = 4,
    Done = 5  // nothing
  };

  Ref<ZVCustomListView> reqSkinView;
  Ref<UISkinRef> tgtBooks;
  Ref<UIRequiredRef> reqSkin;
  Cells uiResReqLst;
  UIConditionView::Steps uiConditionViews;  // named after cIntegrateSk
  UISkinHintRef uiHintRef;

  void BeginView() override;
  void EndView() override;
  ItemList FindBagItems() override;
  void OnSkinViewClick(ZVItemView* view, UIItemRef* icon) override;
  bool OnCustomDataChanged(QuvData::ServerSkinData* data, const Value& args) override;

  void OnIntegrateClick();
  void OnClearBookClick();
  void OnClearReqClick();
  void OnReqSkinClick(UIItemRef* icon);

 private:
  // Null means not chosen yet. OnIntegrateClick sends only when both are set.
  struct IntegrateReqData {
    ItemPtr tgtBook, reqSkin;
  };

  // Fills reqSkinView, as FindBagItems does for bagView.
  ItemList FindReqItems();
  bool OnConditionChanged(UIConditionView::cConditionSK kind, UIConditionView* step);
  // Like RefreshRequired, returns false only when a Set is refused.
  bool RefreshBook(UIConditionView::cConditionSK kind, const ItemPtr& book);
  bool RefreshRequired(UIConditionView::cConditionSK kind, const ItemPtr& skin);
  void SetHint();
  void SetConditionSkin(const ItemPtr& skin);
  // In spite of their names, this and SetReqSkin store nothing. They only check the item, and the
  // Refresh methods store it when the answer is Done.
  eHintSk SetTgtBook(const ItemPtr& book);
  eHintSk SetReqSkin(const ItemPtr& skin);
  void OnOptionButtonClick(const std::shared_ptr<Inv::SkinData>& skin, const std::string& option);

  // Not owned; it is one of the steps in uiConditionViews, and null until BeginView has run.
  UIConditionView* mCurConditionView = nullptr;
  std::vector<Vec3> mPosSteps;  // for the arrow
  IntegrateReqData mItReqData;
  DESCRIBED(UISkinIntegrateView)
};

}  // namespace QuvUI
