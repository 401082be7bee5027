/*
 * Shows the items of one hero in two sets of cells, those of the current bag page and those worn.
 * InitView keeps the list and the hero, and each refresh drops the icons whose items no longer
 * belong before a routine fills the cells from the list. Drops end in the Process methods, which
 * here only ask ItemCells whether the items are accepted.
 */
#include "unmade/ui/lists/ZVBagView.h"

#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "heroes/bag/UIItemRef.h"
#include "inventory/items/Item.h"
#include "ui/grids/UICell.h"
#include "ui/lists/ItemCells.h"

namespace QuvUI {

DESCRIBE(ZVBagView, Component) {
  PARTS(bagCells, typeWhiteLst, equipCells);
  FUNCTIONS(InitView, SetHeroId, RefreshUis, IsValidType);
}

void ZVBagView::onDestroy() { mInited = false; }

Ref<UIItemRef> ZVBagView::FindPrefab(const ItemPtr& /*item*/) { return nullptr; }

Ref<Node> ZVBagView::FindItemRoot(const ItemPtr& /*item*/) { return nullptr; }

// The drop handler discards the bool from ProcessSwapItemEvent, so a subclass has to do the swap
// inside its override. If no icon could be made, the caller gets null.
Ref<UIItemRef> ZVBagView::NewItemUi(std::vector<Ref<UIItemRef>>& icons, const ItemPtr& item) {
  const Ref<UIItemRef> icon = ItemCells::newIcon(icons, FindPrefab(item), FindItemRoot(item));
  if (!icon) return nullptr;
  icon->evtOnBagRefDrop = {this, [this](UIItemRef* target, UIItemRef* dragged) {
                             ProcessSwapItemEvent(target, dragged);
                           }};
  icon->SetUiPositionDelegate({this, &ZVBagView::CalculateUiPosition});
  return icon;
}

Vec3 ZVBagView::CalculateUiPosition(const ItemPtr& item) {
  if (item->place == Inv::Item::InTheBag) {
    // Positions count through the whole bag: with 20 cells a page, position 23 on page 1 is cell
    // 3.
    return ItemCells::placeOf(bagCells, item->position - OffPos());
  }
  const auto cell = std::ranges::find(equipCells, item->EquipParts(),
                                      [](const Ref<UICell>& one) { return one->mParts; });
  // A part without a cell gives a default position.
  return cell == equipCells.end() ? Vec3() : (*cell)->node().localPosition();
}

bool ZVBagView::ProcessBagEvent(UICell* /*cell*/, UIItemRef* dragged) {
  return ItemCells::accepts(typeWhiteLst, dragged);
}

bool ZVBagView::ProcessEquipEvent(UICell* /*cell*/, UIItemRef* dragged) {
  return ItemCells::accepts(typeWhiteLst, dragged);
}

bool ZVBagView::ProcessSwapItemEvent(UIItemRef* target, UIItemRef* dragged) {
  return ItemCells::accepts(typeWhiteLst, dragged) && ItemCells::accepts(typeWhiteLst, target);
}

void ZVBagView::InitView(const ItemList& items, int heroId) {
  // The cells get their handlers once, until onDestroy clears the flag; later calls only replace
  // the data.
  if (!std::exchange(mInited, true)) PrepareCells();
  mBagItems = items;
  hero_id = heroId;
  RefreshUis();
}

void ZVBagView::PrepareCells() {
  for (const Ref<UICell>& cell : bagCells) {
    cell->evtOnCellDrop = {
        this, [this](UICell* target, UIItemRef* dragged) { ProcessBagEvent(target, dragged); }};
  }
  for (const Ref<UICell>& cell : equipCells) {
    cell->evtOnCellDrop = {
        this, [this](UICell* target, UIItemRef* dragged) { ProcessEquipEvent(target, dragged); }};
  }
}

void ZVBagView::SetHeroId(int heroId) {
  hero_id = heroId;
  RefreshUis();
}

// The place alone does not decide, because the item may be worn by another hero.
bool ZVBagView::IsWorn(const Inv::Item& item) const {
  return item.place == Inv::Item::InTheHero && item.EquipHeroId() == hero_id;
}

std::shared_ptr<Inv::Item> ZVBagView::WornOn(const UICell& cell) const {
  // The first match wins if two items claim the same part.
  const auto item = std::ranges::find_if(mBagItems, [&](const ItemPtr& one) {
    return IsWorn(*one) && one->EquipParts() == cell.mParts;
  });
  return item == mBagItems.end() ? nullptr : *item;
}

void ZVBagView::RefreshUis() {
  // Compares pointers, so an item that was replaced by an equal copy in the new list does not
  // count as present.
  ItemCells::free(mUiItems, [this](const ItemPtr& item) {
    return item->place == Inv::Item::InTheBag &&
           std::ranges::find(mBagItems, item) != mBagItems.end();
  });
  Fill(bagCells, mUiItems,
       [this](UICell* cell) { return ItemCells::inBag(mBagItems, cell->position + OffPos()); });
  ItemCells::free(mUiEquips, [this](const ItemPtr& item) { return IsWorn(*item); });
  Fill(equipCells, mUiEquips, [this](UICell* cell) { return WornOn(*cell); });
}

void ZVBagView::Fill(const std::vector<Ref<UICell>>& cells, std::vector<Ref<UIItemRef>>& icons,
                     const std::function<ItemPtr(UICell*)>& itemOf) {
  // The routine may outlast this call while newIcon still refers to icons, so pass lists that live
  // as long as the view.
  run(ItemCells::fill(
      {.cells = cells,
       .icons = &icons,
       .itemOf = itemOf,
       .newIcon = [this, &icons](const ItemPtr& item) { return NewItemUi(icons, item); },
       .redrawn = false}));
}

int ZVBagView::OffPos() const { return mCurPage * static_cast<int>(bagCells.size()); }

bool ZVBagView::IsValidType(const std::string& typeName) const {
  return std::ranges::find(typeWhiteLst, typeName) != typeWhiteLst.end();
}

}  // namespace QuvUI
