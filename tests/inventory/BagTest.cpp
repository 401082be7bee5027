// The bag as replies change it, and what blessings add to a hit.
#include "battle/units/Hero.h"
#include "config/items/ItemConfManager.h"
#include "config/modes/BleesingConfigManager.h"
#include "config/modes/BlessingData.h"
#include "core/patterns/ZVEventManager.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "inventory/blessings/BlessingItemData.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "inventory/items/BagItemData.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemDataManager.h"
#include "tests/battle/Battlefield.h"

namespace {

// The item table is loaded before any test body runs, since items are checked against it when they
// are read.
struct Bag : BaseWithTables {
  Bag() { load<Conf::ItemConfManager>(); }

  static JsonValue told(const std::string& text) { return VqJson::RuntimeJSON::jsonDecode(text); }
  // Goes the way of the data that comes with a login: it sets the capacity and the whole content
  // of the bag.
  void fill(const std::string& text) {
    bag.OnLoginItemDataReceived(std::make_shared<JsonMap>(*told(text).map()));
  }
  // Goes the way of a later reply, which brings changed items only. The text is a single item, and
  // the brackets make it the list that deserializeItems reads.
  void reply(const std::string& item) {
    bag.SyncItems(ItemDataManager::deserializeItems(told("[" + item + "]")));
  }

  ItemDataManager& bag = *ItemDataManager::Instance();
};

// Counts "Refresh" events as long as it lives. The event manager is given a plain pointer to this
// object, so the destructor has to take it back before the memory goes.
struct Refreshes : ZVTools::IEventMessage {
  Refreshes() { ZVTools::ZVEventManager::Instance()->AddEvent("Refresh", this); }
  ~Refreshes() override { ZVTools::ZVEventManager::Instance()->RemoveEvent("Refresh", this); }
  void OnEventReceived(const std::string& /*name*/, const Value& /*item*/) override { ++count; }
  int count = 0;
};

}  // namespace

TEST_F(Bag, ReadsTheItemsThatTheTablesKnow) {
  // Of the three entries, null and the code that no table knows are dropped without stopping the
  // rest. A level that is the text "false" reads as 0.
  const auto items = ItemDataManager::deserializeItems(
      told(R"([null, {"item_code": "nothing"}, {"item_code": "2010001", "level": "false"}])"));
  ASSERT_EQ(items.size(), 1u);
  EXPECT_EQ(items[0]->item_code, "2010001");
  EXPECT_EQ(items[0]->level, 0);
}

TEST_F(Bag, FollowsTheStacksOfReplies) {
  fill(R"({"capacity": 5, "items": [{"item_guid": "a", "item_code": "2010001", "stack": 5}]})");
  // Made after fill, so a refresh caused by the login is not counted.
  Refreshes refreshes;
  reply(R"({"item_guid": "a", "item_code": "2010001", "stack": 2})");
  const auto bread = bag.getItemByGuid("a");
  ASSERT_TRUE(bread);
  EXPECT_EQ(bread->stack, 2);
  // The change is new minus old: 2 - 5 = -3.
  EXPECT_EQ(bread->add_stack, -3);
  EXPECT_EQ(refreshes.count, 1);
  // A stack of 0 takes the item out of the bag, and that sends a refresh as well.
  reply(R"({"item_guid": "a", "item_code": "2010001", "stack": 0})");
  EXPECT_FALSE(bag.getItemByGuid("a"));
  EXPECT_EQ(refreshes.count, 2);
}

TEST_F(Bag, CountsItsFreeCells) {
  fill(R"({"capacity": 5, "items": [
      {"item_guid": "a", "item_code": "2010001", "position": 0, "stack": 1},
      {"item_guid": "b", "item_code": "2010001", "position": 1, "stack": 1},
      {"item_guid": "c", "item_code": "2010001", "position": 3, "stack": 1}]})");
  // Positions 0, 1 and 3 of 5 are taken, so 2 and 4 are free. The first call gives the lowest free
  // position, 2, and the second the number of free cells, which happens to be 2 too.
  EXPECT_EQ(bag.getEmptyCell(), 2);
  EXPECT_EQ(bag.EmptyCellNumber(), 2);
}

TEST_F(Bag, BlessingsAddPercentOrPoints) {
  load<Conf::BleesingConfigManager>();
  Conf::BleesingConfigManager& tables = *Conf::BleesingConfigManager::Instance();
  // Both rows add the same 15 at level 1, so the results can differ only by how the number is
  // applied. A per of 0 makes it points.
  for (const char* const row : {"6101", "6103"}) tables.GetHoroscopeData(row)->lv_1 = 15;
  tables.GetHoroscopeData("6103")->per = 0;
  BlessingItemManager& blessings = *BlessingItemManager::Instance();
  PlayerManager::instance()->Player->SetTownCenterLevel(9);
  blessings.ForgetPlayer();  // who was there before the tables
  ASSERT_TRUE(blessings.IsOpen());
  const auto attackWith = [&](const char* blessing) {
    const auto one = std::make_shared<BlessingItemData>();
    one->item_code = blessing;
    one->level = 1;
    one->target_id = std::to_string(HID_Mercenary);
    // The second call finds the first blessing no longer in effect, otherwise its result would
    // hold both.
    blessings.UpdateItem(BlessingItemManager::Items{one}, BlessingItemManager::ItemPlace::InHero,
                         true);
    return blessings.AddBlessingAttackEx(HID_Mercenary, 0, true, 333);
  };
  // 333 * 1.15 = 382.95, cut to 382.
  EXPECT_EQ(attackWith("6101"), 382);
  // 333 + 15 = 348.
  EXPECT_EQ(attackWith("6103"), 348);
}

TEST_F(Bag, TowersHurtHeroesMoreWithTheBoltOfJupiter) {
  load<Conf::BleesingConfigManager>();
  PlayerManager::instance()->Player->SetTownCenterLevel(9);
  BlessingItemManager& blessings = *BlessingItemManager::Instance();
  blessings.ForgetPlayer();  // who was there before the tables
  const Ref<QELBuilding> tower = build(BID_ArcherTower, {10, 10});
  const Ref<Hero> hero = Node::create("Hero")->add<Hero>();
  hero->objectID = HID_Mercenary;
  const auto bless = [&](const char* code, BlessingItemManager::ItemPlace place, int target) {
    const auto one = std::make_shared<BlessingItemData>();
    one->item_code = code;
    one->level = 15;
    one->target_id = std::to_string(target);
    // Put on both sides, so the lookups below find it whichever side they ask for.
    for (const bool side : {true, false})
      blessings.UpdateItem(BlessingItemManager::Items{one}, place, side);
  };
  constexpr int more = 3, protection = 4;
  bless("6508", BlessingItemManager::ItemPlace::InBuilding, tower->uID);
  // The tower's blessing depends on the target: it adds to a hit on the hero and nothing to one on
  // a footman.
  EXPECT_EQ(blessings.AddBlessingAnti(*tower, more, HID_Mercenary), 46);
  EXPECT_EQ(blessings.AddBlessingAnti(*tower, more, AID_Footman), 0);
  // The hero has no blessing of his own yet. The same call has to give more than 0 once he gets
  // one below.
  EXPECT_EQ(blessings.AddBlessingAnti(*hero, protection, HID_Mercenary), 0);
  bless("6109", BlessingItemManager::ItemPlace::InHero, HID_Mercenary);
  EXPECT_GT(blessings.AddBlessingAnti(*hero, protection, HID_Mercenary), 0);
  EXPECT_EQ(blessings.GetHpLv(*hero), 15);
}
