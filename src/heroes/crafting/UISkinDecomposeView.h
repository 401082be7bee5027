// Breaks skins down into resources.
#pragma once

#include "heroes/crafting/UISmithView.h"

class UIBrokenRef;

namespace QuvUI {

class UISkinDecomposeView : public UISmithView {
 public:
  Ref<ZVCustomListView> decView;  // the chosen ones; as many as it has cells
  std::vector<Ref<UIBrokenRef>> uiBrokenReses;

  void BeginView() override;
  void EndView() override;
  ItemList FindBagItems() override;
  void OnItemBeforeChanged(ZVItemView* view, UIItemRef* icon) override;
  void OnSkinViewClick(ZVItemView* view, UIItemRef* icon) override;
  bool OnCustomDataChanged(QuvData::ServerSkinData* data, const Value& args) override;
  void OnDecomposeClick();

 private:
  void ShowSelection();
  void RefreshYields();
  void ClearYields();

  int mMaxDecCount = 8;
  bool mIsBeforeSelected = false;  // the cell, before it was clicked
  DESCRIBED(UISkinDecomposeView)
};

}  // namespace QuvUI
