// Fills the page one icon per frame, and keeps which items are selected.
#pragma once

#include "ui/lists/ZVItemView.h"

enum class eViewStatusSk : int { None = 0, Init = 1, Loading = 2, Loaded = 3, Done = 4 };

namespace QuvUI {

class ZVCustomListView : public ZVItemView {
 public:
  void InitSettings(bool selectable);
  void InitForbitToggle(bool forbid) { mForbitToggle = forbid; }
  void InitView(const ItemList& items) override;
  const ItemList& SelectedItems() const { return mSelItems; }
  void SelectedAllItems();
  void UnselectedAllItems();
  void SetSelectedItem(const ItemPtr& item);
  void UnSetSelectedItem(const ItemPtr& item);
  void SyncSelectedItems();
  bool ProcessItemClickEvent(UIItemRef* icon) override;
  void DoItemSelectClick(UIItemRef* icon);  // selects it, or unselects it if that is allowed
  void OnPageChanged(int page) override;

  void onFrame() override;
  void onDestroy() override;

 private:
  bool IsChosen(const ItemPtr& item) const;
  void MarkIcon(const ItemPtr& item, bool selected);
  void FreeIcons();
  void FillCell();
  void ShowItem(UIItemRef& icon, const ItemPtr& item);

  eViewStatusSk mStatus = eViewStatusSk::None;
  bool mHasSelection = false;  // items are recorded from InitSettings on
  bool mCanSelected = false;
  bool mForbitToggle = false;  // a click never unselects
  ItemList mSelItems;          // in the order of selection
  int mLoadedIdx = 0;          // next cell to fill
  DESCRIBED(ZVCustomListView)
};

}  // namespace QuvUI
