/*
 * Shows one page of an item list as icons over a grid of cells. InitView, InitLuaView and
 * OnPageChanged store what to show and end in RefreshUis, which drops icons that no longer belong
 * and starts a routine that fills the cells through FindDisplayItem and NewItemUi. The virtual
 * methods are where a subclass changes the choice of items, prefabs and places, or gives clicks
 * and drops an effect.
 */
#include "unmade/ui/lists/ZVMovableItemViewOld.h"

#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "heroes/bag/UIItemRef.h"
#include "inventory/items/Item.h"
#include "ui/grids/UICell.h"
#include "ui/lists/ItemCells.h"

namespace QuvUI {

DESCRIBE(ZVMovableItemViewOld, Component) {
  PARTS(itemCells, typeWhiteLst, tsfItemRoot, pfbItem, rootDragging);
  PROPERTIES(UIItems, OffPos);
  FUNCTIONS(InitLuaView, OnPageChanged, RefreshUis, IsValidType, SetCustomPrefab);
}

void ZVMovableItemViewOld::onDestroy() { mInited = false; }

Ref<UIItemRef> ZVMovableItemViewOld::FindPrefab(const ItemPtr& /*item*/) { return pfbItem; }

Ref<Node> ZVMovableItemViewOld::FindItemRoot(const ItemPtr& /*item*/) { return tsfItemRoot; }

std::shared_ptr<Inv::Item> ZVMovableItemViewOld::FindDisplayItem(UICell* cell) {
  // With 12 cells a page, cell 6 on page 2 asks for position 30.
  return ItemCells::inBag(mItemLst, cell->position + OffPos());
}

Vec3 ZVMovableItemViewOld::CalculateUiPosition(const ItemPtr& item) {
  return ItemCells::placeOf(itemCells, item->position - OffPos());
}

Ref<UIItemRef> ZVMovableItemViewOld::NewItemUi(std::vector<Ref<UIItemRef>>& icons,
                                               const ItemPtr& item) {
  const Ref<UIItemRef> icon = ItemCells::newIcon(icons, FindPrefab(item), FindItemRoot(item));
  if (!icon) return nullptr;
  // The handlers discard the results of the Process methods, so an effect has to come from within
  // an override.
  icon->evtOnBagRefClick = {this, [this](UIItemRef* clicked) { ProcessItemClickEvent(clicked); }};
  icon->evtOnBagRefDrop = {this, [this](UIItemRef* target, UIItemRef* dragged) {
                             ProcessSwapItemEvent(target, dragged);
                           }};
  icon->SetUiPositionDelegate({this, &ZVMovableItemViewOld::CalculateUiPosition});
  icon->setParent(tsfItemRoot, false);
  icon->setDragParent(rootDragging);
  return icon;
}

void ZVMovableItemViewOld::RefreshUis() {
  ItemCells::free(mUiItems, [this](const ItemPtr& item) { return IsItemDisplay(item); });
  // Icons are dropped even while the view is hidden, but new ones are made only by a refresh while
  // it is active.
  if (!node().activeInScene()) return;
  run(ItemCells::fill(
      {.cells = itemCells,
       .icons = &mUiItems,
       .itemOf = [this](UICell* cell) { return FindDisplayItem(cell); },
       .newIcon = [this](const ItemPtr& item) { return NewItemUi(mUiItems, item); }}));
}

bool ZVMovableItemViewOld::IsItemDisplay(const ItemPtr& item) {
  // Page 2 of 12 cells starts at 24, so position 30 is cell 6 and shown, while 36 is cell 12 and
  // past the end. A position from an earlier page turns negative.
  const int cell = item->position - OffPos();
  return item->place == Inv::Item::InTheBag && cell >= 0 &&
         cell < static_cast<int>(itemCells.size()) &&
         std::ranges::find(mItemLst, item) != mItemLst.end();
}

bool ZVMovableItemViewOld::ProcessCellEvent(UICell* /*cell*/, UIItemRef* dragged) {
  return ItemCells::accepts(typeWhiteLst, dragged);
}

bool ZVMovableItemViewOld::ProcessSwapItemEvent(UIItemRef* target, UIItemRef* dragged) {
  return ItemCells::accepts(typeWhiteLst, dragged) && ItemCells::accepts(typeWhiteLst, target);
}

bool ZVMovableItemViewOld::ProcessItemClickEvent(UIItemRef* /*icon*/) { return true; }

void ZVMovableItemViewOld::InitView(const ItemList& items) {
  // The flag keeps the handlers from being set again with every new list.
  if (!std::exchange(mInited, true)) {
    for (const Ref<UICell>& cell : itemCells) {
      cell->evtOnCellDrop = {
          this, [this](UICell* target, UIItemRef* dragged) { ProcessCellEvent(target, dragged); }};
    }
  }
  mItemLst = items;
  RefreshUis();
}

void ZVMovableItemViewOld::InitLuaView(const std::vector<Value>& list) {
  ItemList items;
  for (const Value& one : list) {
    if (auto item = one.as<ItemPtr>()) items.push_back(std::move(item));
  }
  InitView(items);
}

void ZVMovableItemViewOld::OnPageChanged(int page) {
  mCurPage = page;
  RefreshUis();
}

bool ZVMovableItemViewOld::IsValidType(const std::string& typeName) const {
  return std::ranges::find(typeWhiteLst, typeName) != typeWhiteLst.end();
}

// Touches no icon that exists; FindPrefab hands it out when NewItemUi is next called.
void ZVMovableItemViewOld::SetCustomPrefab(UIItemRef* prefab) { pfbItem = prefab; }

int ZVMovableItemViewOld::OffPos() const { return mCurPage * static_cast<int>(itemCells.size()); }

}  // namespace QuvUI
