/*
 * Shows one page of the item list and remembers the selection apart from the icons. InitView only
 * sets mStatus; onFrame then sets up the pages, frees the icons and lets FillCell place one item a
 * frame until the page or the list ends. OnPageChanged goes back to the filling step. Icons are
 * reused from page to page, so mSelItems holds the selection and ShowItem copies it onto the icon.
 */
#include "ui/lists/ZVCustomListView.h"

#include "engine/object/Node.h"
#include "heroes/bag/UIItemRef.h"
#include "ui/grids/UICell.h"

DESCRIBE_ENUM(eViewStatusSk) { MEMBERS(None, Init, Loading, Loaded, Done); }

namespace QuvUI {

DESCRIBE(ZVCustomListView, ZVItemView) {
  PROPERTIES(SelectedItems);
  HANDLERS(OnPageChanged);
  FUNCTIONS(InitSettings, InitForbitToggle, SelectedAllItems, UnselectedAllItems, SetSelectedItem,
            UnSetSelectedItem, SyncSelectedItems, DoItemSelectClick);
}

void ZVCustomListView::InitSettings(bool selectable) {
  mCanSelected = selectable;
  mHasSelection = true;
  mSelItems.clear();
}

// The selection outlives a new list; InitSettings or UnselectedAllItems empties it.
void ZVCustomListView::InitView(const ItemList& items) {
  ZVItemView::InitView(items);
  mStatus = eViewStatusSk::Init;
}

void ZVCustomListView::SelectedAllItems() {
  // Takes in the whole list, other pages too, while the loop below can mark only icons that hold
  // an item now.
  if (mHasSelection) mSelItems = mItemLst;
  for (const Ref<UIItemRef>& icon : mUiItems) {
    if (icon->itRef) icon->IsSelected(true);
  }
}

void ZVCustomListView::UnselectedAllItems() {
  mSelItems.clear();
  for (const Ref<UIItemRef>& icon : mUiItems) {
    if (icon->itRef) icon->IsSelected(false);
  }
}

void ZVCustomListView::SetSelectedItem(const ItemPtr& item) {
  if (!IsChosen(item)) mSelItems.push_back(item);
  MarkIcon(item, true);
}

void ZVCustomListView::UnSetSelectedItem(const ItemPtr& item) {
  // Free icons have a null itRef, so for a null item MarkIcon would find one of those.
  if (!item) return;
  std::erase(mSelItems, item);
  MarkIcon(item, false);
}

void ZVCustomListView::SyncSelectedItems() {
  if (!mCanSelected) return;
  for (const Ref<UIItemRef>& icon : mUiItems) icon->IsSelected(IsChosen(icon->itRef));
}

bool ZVCustomListView::IsChosen(const ItemPtr& item) const {
  return std::ranges::find(mSelItems, item) != mSelItems.end();
}

void ZVCustomListView::MarkIcon(const ItemPtr& item, bool selected) {
  const auto icon = std::ranges::find(mUiItems, item, [](const auto& one) { return one->itRef; });
  if (icon != mUiItems.end()) (*icon)->IsSelected(selected);
}

// Reached from OnItemClick only when neither an observer nor scripts took the click; with one of
// them present, a click changes no selection by itself.
bool ZVCustomListView::ProcessItemClickEvent(UIItemRef* icon) {
  DoItemSelectClick(icon);
  return true;
}

void ZVCustomListView::DoItemSelectClick(UIItemRef* icon) {
  if (!mCanSelected) return;
  if (!icon->IsSelected()) {
    SetSelectedItem(icon->itRef);
  } else if (!mForbitToggle) {
    UnSetSelectedItem(icon->itRef);
  }
}

void ZVCustomListView::OnPageChanged(int page) {
  ZVItemView::OnPageChanged(page);
  mCurPage = page;
  FreeIcons();
  mStatus = eViewStatusSk::Loading;
}

// Hides the icons for reuse instead of destroying them. The null itRef is what FillCell looks for,
// and mSelItems stays as it is, so a page that is turned back to shows its marks again.
void ZVCustomListView::FreeIcons() {
  for (const Ref<UIItemRef>& icon : mUiItems) {
    icon->IsSelected(false);
    icon->itRef = nullptr;
    icon->node().active(false);
  }
  mLoadedIdx = 0;
}

void ZVCustomListView::onFrame() {
  if (mStatus == eViewStatusSk::Init) {
    SetUpPages();
    FreeIcons();
    mStatus = eViewStatusSk::Loading;
  } else if (mStatus == eViewStatusSk::Loading) {
    FillCell();
  } else if (mStatus == eViewStatusSk::Loaded) {
    mStatus = eViewStatusSk::Done;
  }
}

// With 7 items and 3 cells, page 2 starts at index 6: the first frame shows that item, the next
// finds index 7 past the end and ends the loading. While mPageCount is 0 there is no page limit,
// and the whole list is shown.
void ZVCustomListView::FillCell() {
  const int index = mLoadedIdx + mCurPage * mPageCount;
  const bool filled = index < static_cast<int>(mItemLst.size());
  if (filled) {
    auto icon = std::ranges::find(mUiItems, nullptr, [](const auto& one) { return one->itRef; });
    if (icon == mUiItems.end()) {
      icon = mUiItems.insert(icon, UIItemRef::NewUiItemRefEx(tsfItemRoot, pfbItem));
    }
    ShowItem(**icon, mItemLst[static_cast<std::size_t>(index)]);
  }
  ++mLoadedIdx;
  const bool full = mPageCount > 0 && mLoadedIdx >= static_cast<int>(uiCells.size());
  if (full || !filled) mStatus = eViewStatusSk::Loaded;
}

void ZVCustomListView::ShowItem(UIItemRef& icon, const ItemPtr& item) {
  icon.itRef = item;
  // mLoadedIdx is still the cell of this item, as FillCell raises it afterwards. Without a cell
  // for it the icon keeps its position.
  if (mLoadedIdx < static_cast<int>(uiCells.size())) {
    const Ref<UICell>& cell = uiCells[static_cast<std::size_t>(mLoadedIdx)];
    icon.node().localPosition(cell->node().localPosition());
  }
  icon.refresh();
  icon.node().active(true);
  icon.evtOnBagRefClick = {this, &ZVCustomListView::OnItemClick};
  icon.IsSelected(IsChosen(item));
}

void ZVCustomListView::onDestroy() {
  ZVItemView::onDestroy();
  mSelItems.clear();
  mUiItems.clear();
}

}  // namespace QuvUI
