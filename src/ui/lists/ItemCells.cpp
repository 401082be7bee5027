/*
 * Matches the icons of a grid to its cells. An icon's itRef is the state that the steps share:
 * null means free. Call free first, so that fill can give the icons of items that have gone to
 * others; fill looks for the item's own icon, then a free one, and asks for a new one last.
 */
#include "ui/lists/ItemCells.h"

#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "heroes/bag/UIItemRef.h"
#include "inventory/items/Item.h"
#include "ui/grids/UICell.h"
#include "ui/windows/QuvUIUtility.h"

ItemCells::Item ItemCells::inBag(const Items& items, int position) {
  const auto found = std::ranges::find_if(items, [&](const Item& item) {
    return item->place == Inv::Item::InTheBag && item->position == position;
  });
  return found == items.end() ? nullptr : *found;
}

Vec3 ItemCells::placeOf(const Cells& cells, int position) {
  const auto cell =
      std::ranges::find(cells, position, [](const Ref<UICell>& one) { return one->position; });
  return cell == cells.end() ? Vec3() : (*cell)->node().localPosition();
}

void ItemCells::free(const Icons& icons, const std::function<bool(const Item&)>& belongs) {
  for (const Ref<UIItemRef>& icon : icons) {
    if (icon->itRef && !belongs(icon->itRef)) icon->itRef = nullptr;
    if (!icon->itRef) icon->node().active(false);
  }
}

// The icon of an item; of none a free one.
static Ref<UIItemRef> iconOf(const ItemCells::Icons& icons, const ItemCells::Item& item) {
  const auto found = std::ranges::find(icons, item, [](const auto& icon) { return icon->itRef; });
  return found == icons.end() ? nullptr : *found;
}

// The filling is taken by value because the routine outlives the call. The vector behind icons is
// not copied and must stay until the routine ends.
Routine ItemCells::fill(Filling filling) {
  for (const Ref<UICell>& cell : filling.cells) {
    const Item item = filling.itemOf(cell);
    if (!item) continue;
    Ref<UIItemRef> icon = iconOf(*filling.icons, item);
    const bool isNew = !icon;
    if (isNew) icon = iconOf(*filling.icons, nullptr);
    if (!icon) icon = filling.newIcon(item);
    if (!icon) continue;
    icon->itRef = item;
    if (isNew || filling.redrawn) icon->refresh();
    icon->RefreshPosition();
    icon->node().active(true);
    // Waits after an icon that was not showing this item before, so 10 of them take about 0.2
    // seconds, while a grid that has its icons is done in one go.
    if (isNew) co_await seconds(0.02f);
  }
}

Ref<UIItemRef> ItemCells::newIcon(Icons& icons, const UIItemRef* prefab, Node* root) {
  if (!prefab) return nullptr;
  icons.push_back(QuvUIUtility::CreateInstance(prefab, root));
  return icons.back();
}

bool ItemCells::accepts(const std::vector<std::string>& classes, UIItemRef* icon) {
  const Type* const type = icon->itRef ? typeOf(*icon->itRef) : nullptr;
  // The name has to match exactly; a base class in the list does not admit its derived classes.
  if (type && std::ranges::find(classes, type->name) != classes.end()) return true;
  icon->RefreshPosition();
  return false;
}
