/*
 * Ties icons to bag positions: a cell shows the item whose position is the cell's own plus OffPos.
 * RefreshUis frees the icons that no longer belong on the page, then starts a routine that fills
 * the cells through FindDisplayItem and NewItemUi. Prefab, root and placing are virtual, so a
 * derived view can change one without the rest.
 */
#include "ui/lists/ZVMovableItemView.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "heroes/bag/UIItemRef.h"
#include "inventory/items/Item.h"
#include "ui/grids/UICell.h"
#include "ui/lists/ItemCells.h"

namespace QuvUI {

DESCRIBE(ZVMovableItemView, ZVItemView) {
  PARTS(typeWhiteLst, rootDragging);
  FUNCTIONS(IsValidType);
}

void ZVMovableItemView::InitView(const ItemList& items) {
  ZVItemView::InitView(items);
  // The cells are hooked up on the first call only; onDestroy resets mInited.
  if (!std::exchange(mInited, true)) PrepareCells();
  RefreshUis();
}

void ZVMovableItemView::RefreshUis() {
  ItemCells::free(mUiItems, [this](const ItemPtr& item) { return IsItemDisplay(item); });
  // While the view is inactive, icons are freed but no filling is started.
  if (!node().activeInScene()) return;
  run(ItemCells::fill(
      {.cells = uiCells,
       .icons = &mUiItems,
       .itemOf = [this](UICell* cell) { return FindDisplayItem(cell); },
       .newIcon = [this](const ItemPtr& item) { return NewItemUi(mUiItems, item); }}));
}

Ref<UIItemRef> ZVMovableItemView::FindPrefab(const ItemPtr& /*item*/) { return pfbItem; }

Ref<Node> ZVMovableItemView::FindItemRoot(const ItemPtr& /*item*/) { return tsfItemRoot; }

std::shared_ptr<Inv::Item> ZVMovableItemView::FindDisplayItem(UICell* cell) {
  return ItemCells::inBag(mItemLst, cell->position + OffPos());
}

// The reverse of FindDisplayItem: on page 1 with 20 cells, position 25 belongs to cell 5.
Vec3 ZVMovableItemView::CalculateUiPosition(const ItemPtr& item) {
  return ItemCells::placeOf(uiCells, item->position - OffPos());
}

Ref<UIItemRef> ZVMovableItemView::NewItemUi(std::vector<Ref<UIItemRef>>& icons,
                                            const ItemPtr& item) {
  const Ref<UIItemRef> icon = ItemCells::newIcon(icons, FindPrefab(item), FindItemRoot(item));
  if (!icon) return nullptr;
  icon->evtOnBagRefClick = {this, &ZVMovableItemView::OnItemClick};
  icon->evtOnBagRefDrop = {this, &ZVMovableItemView::OnItemDrop};
  icon->SetUiPositionDelegate({this, &ZVMovableItemView::CalculateUiPosition});
  icon->setParent(tsfItemRoot, false);
  icon->setDragParent(rootDragging);
  return icon;
}

// The item must not be null. On page 1 with 20 cells, positions 20 to 39 pass; an item that has
// left the bag or the list does not.
bool ZVMovableItemView::IsItemDisplay(const ItemPtr& item) {
  const int cell = item->position - OffPos();
  return item->place == Inv::Item::InTheBag && cell >= 0 &&
         cell < static_cast<int>(uiCells.size()) &&
         std::ranges::find(mItemLst, item) != mItemLst.end();
}

bool ZVMovableItemView::IsValidType(const std::string& typeName) const {
  return std::ranges::find(typeWhiteLst, typeName) != typeWhiteLst.end();
}

}  // namespace QuvUI
