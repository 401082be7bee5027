/*
 * Sorts the items that lie in the bag by a rank of five numbers and hands out cells from 0 without
 * gaps. The ranks compare from left to right, so a later number matters only when the earlier ones
 * are equal.
 */
#include "inventory/items/GameInvSort.h"

#include "config/items/EquipmentConf.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemAssets.h"

using Conf::EquipmentConf;
using Inv::Item;

DESCRIBE(GameInvSort) {}

GameInvSort* GameInvSort::Instance() {
  static Static<GameInvSort> instance;
  return &instance.get();
}

// What decides, the most important first; the item with the greater numbers comes first.
static std::array<int, 5> rankOf(const Item& item) {
  // The smallest int puts an item that is no equipment behind equipment of equal weight, whatever
  // its part.
  constexpr int notWorn = std::numeric_limits<int>::min();
  const std::shared_ptr<ItemConfig> row = item.ItCf();
  if (!row) return {0, notWorn, 0, item.stack, 0};
  const int weight = ItemAssets::Instance()->CategoryWeight(row.get());
  const int quality = static_cast<int>(row->quality);
  if (const auto worn = std::dynamic_pointer_cast<EquipmentConf>(row)) {
    return {weight, static_cast<int>(worn->part), quality, worn->level_requirement, item.level};
  }
  return {weight, notWorn, quality, item.stack, 0};
}

void GameInvSort::sortBagRefs(const std::vector<std::shared_ptr<Item>>& bagIts) {
  std::vector<std::shared_ptr<Item>> sorted;
  std::ranges::copy_if(bagIts, std::back_inserter(sorted),
                       [](const auto& item) { return item->place == Item::InTheBag; });
  // Stable, so that items of equal rank keep their order and sorting twice moves nothing.
  std::ranges::stable_sort(sorted, std::greater(), [](const auto& item) { return rankOf(*item); });
  for (int cell = 0; cell < static_cast<int>(sorted.size()); ++cell) {
    // An item already in its cell is skipped and keeps the mark it had; marks are not cleared
    // here.
    if (sorted[cell]->position == cell) continue;
    sorted[cell]->position = cell;
    sorted[cell]->OpType(Item::CType::Moved);
  }
}
