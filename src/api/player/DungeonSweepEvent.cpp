/*
 * Sends sweep requests and works out what a sweep has added to the bag. The reply lists items with
 * their new totals, so Data compares them with the bag on its first call and keeps both the record
 * and the loot. The raid event follows the same path and shares DeserializeLootItems.
 */
#include "api/player/DungeonSweepEvent.h"

#include "inventory/items/Item.h"
#include "inventory/items/ItemDataManager.h"
#include "net/requests/Reply.h"
#include "shop/vip/VipData.h"

DESCRIBE(DungeonSweepEvent, ZVSnsEvent) {
  FIELDS(DungeonID);
  CONSTANTS(api_name);
}

const std::shared_ptr<DungeonSweepEvent::RaidData>& DungeonSweepEvent::Data() {
  if (!mData) {
    mData = recordOf<RaidData>(RecvData());
    // Without an items list mLootItems stays null; a list that brings no gain yields an empty
    // vector instead.
    if (partOf(RecvData(), "items").list()) {
      mLootItems = DeserializeLootItems(mData->items);
    }
  }
  return mData;
}

DungeonSweepEvent::ItemList DungeonSweepEvent::DeserializeLootItems(
    const std::vector<std::shared_ptr<Inv::Item>>& items) {
  ItemDataManager& bag = *ItemDataManager::Instance();
  auto loot = std::make_shared<std::vector<std::shared_ptr<Inv::Item>>>();
  for (const auto& item : items) {
    const auto owned = bag.getItemByGuid(item->item_guid);
    // The reply gives totals: a stack of 7 with 5 owned is a gain of 2, and an item not yet owned
    // counts in full. Unchanged or smaller stacks are skipped.
    const int gain = item->stack - (owned ? owned->stack : 0);
    if (gain < 1) continue;
    const auto sample = bag.newDefaultItem(item->item_code, item->level);
    if (!sample) {
      Log::warning("no item \"{}\" for the loot", item->item_code);
      continue;
    }
    // The gain goes on the sample, so the item from the reply keeps its total.
    sample->stack = gain;
    loot->push_back(sample);
  }
  return loot;
}

void DungeonSweepEvent::encode() {
  // The id must be added before the base class encodes. DungeonID is read only now, so a value
  // changed until then is the one sent.
  addJsonData("id", DungeonID);
  ZVSnsEvent::encode();
}

DESCRIBE(DungeonSweepEvent::RaidData) { FIELDS(code, privilege, items, energy); }

DESCRIBE(DungeonSweepEventV2, DungeonSweepEvent) { CONSTANTS(api_name); }

DESCRIBE(RaidSweepEvent, ZVSnsEvent) {
  FIELDS(DungeonID);
  CONSTANTS(api_name);
}

const std::shared_ptr<RaidSweepEvent::RaidData>& RaidSweepEvent::Data() {
  if (!mData) {
    mData = recordOf<RaidData>(RecvData());
    if (partOf(RecvData(), "items").list()) {
      mLootItems = DungeonSweepEvent::DeserializeLootItems(mData->items);
    }
  }
  return mData;
}

void RaidSweepEvent::encode() {
  addJsonData("id", DungeonID);
  ZVSnsEvent::encode();
}

DESCRIBE(RaidSweepEvent::RaidData) {
  FIELDS(code, privilege, items, usr_cnt, donate_cnt, star, raid_star);
}

DESCRIBE(RaidSweepEventV2, RaidSweepEvent) { CONSTANTS(api_name); }
