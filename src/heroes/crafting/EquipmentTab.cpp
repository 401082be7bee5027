/*
 * Lets the player choose equipment from a paged list and lay it on the tab's cells. Start has to
 * run first, to connect pages, cells and tab. While the tab is open, onFrame fills the pages with
 * what Accepts lets through and then takes one icon a frame from them. Clicks and drops both lead
 * to Place, which puts a second icon into mPlaced; TakeBack and ClearPlaced undo this, and
 * PlacedChanged follows every change.
 */
#include "heroes/crafting/EquipmentTab.h"

#include "engine/object/Node.h"
#include "heroes/bag/UIItemDialogBox.h"
#include "heroes/bag/UIItemRef.h"
#include "heroes/crafting/Crafting.h"
#include "heroes/crafting/UIBlacksmithshopCreator.h"
#include "inventory/items/Equipment.h"
#include "inventory/items/ItemDataManager.h"
#include "ui/controls/UICheckboxEx.h"
#include "ui/grids/UICell.h"
#include "ui/grids/UIPageNavigator.h"

DESCRIBE(EquipmentTab, Component) {
  PARTS(rootUIBagCells, rootUIEquipments, rootUIDrag, dropUICells);
}

DESCRIBE_ENUM(EquipmentTab::PlaceResult) { MEMBERS(None, Add, Exist, Occupancy, Full); }

void EquipmentTab::Start(UICheckboxEx* tab, Node* placedRoot) {
  pageNavigator = Ref(node().nearestAbove<UIBlacksmithshopCreator>())->pageNavigator;
  mPlacedRoot = placedRoot;
  mPages.init(rootUIBagCells.get(), rootUIEquipments.get(), rootUIDrag.get());
  for (const Ref<UICell>& cell : dropUICells) {
    cell->evtOnCellDrop = {this, &EquipmentTab::OnCellDrop};
  }
  tab->onStateChanged = {this, &EquipmentTab::OnTabChanged};
  // A tab that is already checked was switched before the handler was set, so it is opened by
  // hand.
  if (tab->IsChecked()) OnTabChanged(tab);
}

void EquipmentTab::OnTabChanged(UICheckboxEx* tab) {
  if (tab->IsChecked()) return mPages.open(this, pageNavigator.get());
  ClearPlaced();
  OnLeave();
}

void EquipmentTab::onDestroy() {
  // The navigator was taken from the creator above and may outlive this tab, so its callback is
  // removed.
  if (pageNavigator) pageNavigator->onPageChanged = nullptr;
}

void EquipmentTab::onFrame() {
  // Reading the flag also clears it, so one change fills the pages once; the icons follow in later
  // frames.
  if (std::exchange(mPages.changed, false)) {
    std::vector<ItemPtr> items;
    for (const auto& item :
         ItemDataManager::Instance()->getCategories<Inv::Equipment>(Inv::Item::InTheBag)) {
      if (Accepts(item)) items.push_back(item);
    }
    return mPages.show(items);
  }
  const Ref<UIItemRef> icon = mPages.next();
  if (!icon) return;
  icon->evtOnBagRefClick = {this, &EquipmentTab::OnEquipmentClick};
  // An icon that comes up again has lost its hammer, so it is marked anew if its item lies on a
  // cell.
  if (IsPlaced(*icon->itRef)) crafting::mark(icon.get(), true);
}

void EquipmentTab::OnEquipmentClick(UIItemRef* icon) {
  // When the item is not accepted or finds no place, the click describes it instead.
  if (Accepts(icon->itRef) && Place(icon, nullptr) == PlaceResult::Add) return;
  if (auto* const dialog = UIItemDialogBox::sInstance()) dialog->OpenDialogWithItem(icon);
}

void EquipmentTab::OnCellDrop(UICell* cell, UIItemRef* dragged) {
  if (Accepts(dragged->itRef)) Place(dragged, cell);
}

EquipmentTab::PlaceResult EquipmentTab::Place(UIItemRef* icon, UICell* cell) {
  const auto taken = [this](const Ref<UICell>& one) {
    return std::ranges::any_of(mPlaced, [&](const auto& placed) { return placed->cell == one; });
  };
  const auto refuse = [this](PlaceResult why) {
    LogUnplaced(why);
    return why;
  };
  // An item that is already placed is refused before any cell is looked at, so it cannot lie on
  // two.
  if (IsPlaced(*icon->itRef)) return refuse(PlaceResult::Exist);
  if (cell && taken(cell)) return refuse(PlaceResult::Occupancy);
  if (!cell) {
    // A click names no cell, so the first free one in the order of dropUICells is used: with the
    // first taken, the second.
    const auto free = std::ranges::find_if_not(dropUICells, taken);
    if (free == dropUICells.end()) return refuse(PlaceResult::Full);
    cell = free->get();
  }
  crafting::mark(icon, true);
  const Ref<UIItemRef> placed = ItemDataManager::Instance()->createTemporaryUIItemRef(
      icon->itRef, mPlacedRoot.get(), nullptr);
  // The cell must be set before refresh, which moves the icon there; it also marks the cell as
  // taken.
  placed->cell = cell;
  placed->evtOnBagRefClick = {this, &EquipmentTab::TakeBack};
  placed->refresh();
  mPlaced.push_back(placed);
  PlacedChanged();
  return PlaceResult::Add;
}

void EquipmentTab::TakeBack(UIItemRef* icon) {
  for (const Ref<UIItemRef>& listed : mPages.icons) {
    // The item may be on another page, and then there is no hammer to remove.
    if (listed->itRef == icon->itRef) crafting::mark(listed.get(), false);
  }
  // The icon leaves the list before its node goes, and PlacedChanged comes last to find the list
  // complete.
  std::erase(mPlaced, icon);
  icon->node().destroy();
  PlacedChanged();
}

bool EquipmentTab::IsPlaced(const Inv::Item& item) const {
  // Compares guids and not pointers, so another object for the same item counts as placed too.
  return std::ranges::any_of(
      mPlaced, [&](const auto& placed) { return placed->itRef->item_guid == item.item_guid; });
}

std::vector<EquipmentTab::ItemPtr> EquipmentTab::PlacedItems() const {
  std::vector<ItemPtr> items;
  for (const Ref<UIItemRef>& placed : mPlaced) items.push_back(placed->itRef);
  return items;
}

void EquipmentTab::ClearPlaced() {
  for (const Ref<UIItemRef>& listed : mPages.icons) {
    // The hammers go first, because IsPlaced needs the list that destroyAll empties.
    if (listed && IsPlaced(*listed->itRef)) crafting::mark(listed.get(), false);
  }
  crafting::destroyAll(mPlaced);
  PlacedChanged();
}
