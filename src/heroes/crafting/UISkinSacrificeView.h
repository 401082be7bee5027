// Feeds a skin with others, which gives it experience and levels. The skin's own panel shows it.
#pragma once

#include "core/patterns/CustomObserverProxy.h"
#include "engine/object/Component.h"
#include "heroes/crafting/UISacrifice.h"
#include "ui/lists/ZVItemView.h"

namespace QuvData {
struct ServerSkinData;
}
namespace QuvUI {
class ZVCustomListView;
}

namespace QuvUI {

class UISkinSacrificeView : public Component,
                            public IItemClickEvent,
                            public Gof::ICustomObserver<QuvData::ServerSkinData> {
 public:
  using ItemList = std::vector<std::shared_ptr<Inv::Item>>;

  static constexpr const char* cPreLuaUiName = "UiSkin.";  // before the class name, for scripts

  Ref<ZVCustomListView> mListView;  // that of the same node, when it is not set
  Ref<ClickListener> btnSacrifice, btnSelectedAll, btnDesc;
  Ref<UIItemRef> uiFinalItemRef;  // the skin, set before InitUi
  UISacrifice::UIExpRef uiExpBar;

  void OnItemBeforeClickEvent(ZVItemView* /*view*/, UIItemRef* /*icon*/) override {}
  void OnItemClickEvent(ZVItemView* view, UIItemRef* icon) override;
  bool OnCustomDataChanged(QuvData::ServerSkinData* data, const Value& args) override;
  void InitUi();

  void onStart() override;
  void onDestroy() override;

 private:
  void InitEvents();
  void ClearEvents();
  ItemList BagItems() const;
  void FillList();
  void SelectionChanged();
  void OnSacrificeClick(Node* button);
  void OnSelectedAllClick(Node* button);

  ItemList mItemLst;
  bool mUiPending = false;  // a request is under way
  SacrificeEffects mEffects;
  int mSacrificeCurLevel = 0;  // before the reply
  DESCRIBED(UISkinSacrificeView)
};

}  // namespace QuvUI
