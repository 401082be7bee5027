// A player's way through the hero screen: what he does there is on the server afterwards.
#include <gtest/gtest.h>

#include "engine/store/Json.h"
#include "game/objects/QELObjectID.h"
#include "heroes/data/HeroData.h"
#include "heroes/data/HeroSoulManager.h"
#include "heroes/data/UIHeroSoulGifts.h"
#include "heroes/data/ZVHeroDataEvent.h"
#include "inventory/items/BagItemData.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemDataManager.h"
#include "net/requests/Reply.h"
#include "tests/api/RunningGame.h"
#include "tests/backend/SampleData.h"

namespace {

// Looks the hero up on each call, so the tests see the present data even after a second game has
// started.
const HeroData& hero(const RunningGame& game) { return *game.player().heroDict.get(HID_Mercenary); }

// A new player is first asked for a name, which "No" on the screen reveals. After a restart that
// step is skipped, so this serves both cases.
void openHeroes(const RunningGame& game) {
  if (Driver::sees("No")) game.name("Cato");
  Driver::click("Heroes");
  Driver::wait(1.5f);
}

// Behind the sword with which players begin, as item "9" on place 7.
void putInBag(const SampleData& data, const std::string& code, int stack) {
  // The start of the bread's entry marks the spot. It is replaced by the new item followed by
  // itself, so nothing is lost.
  const std::string bread = R"({"item_guid": "2",)";
  data.change("new_player.json", bread,
              fmt::format(R"({{"item_guid": "9", "item_code": "{}", "level": 0, "place": 0,
                  "position": 7, "stack": {}}}, )",
                          code, stack) +
                  bread);
}

}  // namespace

TEST(HeroScreen, ArmsTeachesAndSortsTheBag) {
  const RunningBackend backend;
  const std::string folder = Files::data() + "/heroes";
  {
    const RunningGame game(backend, folder);
    openHeroes(game);
    const int attack = hero(game).BattleAtk();

    Driver::drag("x5", "Head");  // bread is nothing to wear
    Driver::wait(0.5f);
    EXPECT_TRUE(hero(game).equipment_list->empty());
    Driver::drag("UIItemRef(Clone)", "Weapon");
    Driver::wait(0.5f);
    ASSERT_EQ(hero(game).equipment_list->size(), 1);
    EXPECT_GT(hero(game).BattleAtk(), attack);

    // Two of the five loaves are eaten, which is enough for level 2. The remaining pile is
    // therefore found as "x3" below.
    Driver::click("x5");  // loaves of bread, of which each brings experience
    Driver::click("Use");
    Driver::wait(1);
    Driver::click("Use");
    Driver::wait(1);
    Driver::click("Close");
    EXPECT_EQ(hero(game).level, 2);
    Driver::click("Outfit");
    // Cells are named from 1 and positions count from 0, so cell07 is position 6 after the
    // restart.
    Driver::drag("x3", "cell07");
    Driver::wait(0.5f);

    Driver::click("goNextPage");
    Driver::wait(0.5f);
    // A locked cell offers more room for gems, so the gems must fall and the capacity rise above
    // 20.
    Driver::click("cell03");  // locked
    Driver::wait(0.3f);
    const int gems = game.player().GetGem();
    Driver::click("OK");
    Driver::wait(1);
    EXPECT_LT(game.player().GetGem(), gems);
    EXPECT_GT(ItemDataManager::Instance()->SelfData()->capacity, 20);

    Driver::click("returnBtn");  // sends what was moved in the bag
    Driver::wait(1);
    Driver::click("Dismiss");
    Driver::wait(0.5f);
    EXPECT_FALSE(Driver::sees("Dismiss"));
    Driver::click("pfbIcon(Clone)");
    Driver::wait(0.5f);
    EXPECT_TRUE(Driver::sees("Dismiss"));
  }
  // The second game uses the same folder and backend, so these values come from what was stored.
  const RunningGame game(backend, folder);
  openHeroes(game);
  EXPECT_EQ(hero(game).level, 2);
  EXPECT_EQ(hero(game).equipment_list->size(), 1);
  EXPECT_EQ(hero(game).fashion_index, 1);
  const auto& bag = *ItemDataManager::Instance()->SelfData();
  EXPECT_GT(bag.capacity, 20);
  const auto bread = ItemDataManager::Instance()->GetFirstItemByCode("2010001");
  ASSERT_TRUE(bread);
  EXPECT_EQ(bread->stack, 3);
  EXPECT_EQ(bread->position, 6);
}

TEST(HeroScreen, ASecondSwordTakesThePlaceOfTheFirst) {
  const SampleData data;
  putInBag(data, "1030001", 1);
  const RunningBackend backend(0, "--game " + data.folder);
  const std::string folder = Files::data() + "/swords";
  {
    const RunningGame game(backend, folder);
    openHeroes(game);
    // The path of the icon of the worn sword. The second sword is dropped on that icon and not on
    // an empty slot, which makes it an exchange.
    const char* const worn = "rootHeroEquipments/Worn/UIItemRef(Clone)";
    Driver::drag("rootBagItems/UIItemRef(Clone)", "Weapon");
    Driver::wait(1);
    Driver::drag("rootBagItems/UIItemRef(Clone)", worn);
    Driver::wait(1);
  }
  const RunningGame game(backend, folder);
  const ItemDataManager& bag = *ItemDataManager::Instance();
  ASSERT_EQ(hero(game).equipment_list->size(), 1);
  EXPECT_EQ(hero(game).equipment_list->front()->item_guid, "9");
  // The first sword goes back to the bag, to place 7 that the second one has just left.
  EXPECT_EQ(bag.getItemByGuid("1")->place, Inv::Item::InTheBag);
  EXPECT_EQ(bag.getItemByGuid("1")->position, 7);
}

TEST(HeroScreen, ShowsTheSoulsThatABattleHasBrought) {
  const RunningBackend backend;
  const RunningGame game(backend, Files::data() + "/souls");
  if (Driver::sees("No")) game.name("Cato");
  // A reply of the kind a battle brings, fed in by hand, so that no battle has to be fought.
  const JsonValue reply = json::read(R"({"code": 0, "hero_soul_list": [{"item_guid": "2000",
      "item_code": "7020602", "level": 0, "place": 0, "position": 9, "stack": 3, "add_stack": 3}]})");
  auto& souls = *QuvData::HeroSoulManager::Instance();
  // The delegate has to be set before the data arrives, since it is what opens the window with the
  // new souls.
  souls.SetHeroSoulDelegate(
      {Owner::always(), [](const auto& told) { QuvUI::UIHeroSoulGifts::Open(told); }});
  souls.SyncHeroSoulData(recordOf<QuvData::ServerHeroSoulData>(reply));
  Driver::wait(0.5f);
  EXPECT_TRUE(Driver::sees("x3"));
  Driver::click("OK");
  Driver::wait(0.5f);
  EXPECT_FALSE(Driver::sees("x3"));
  // Closing the window leaves the souls in the bag: the 3 from the reply, as there were none
  // before.
  EXPECT_EQ(ItemDataManager::Instance()->GetFirstItemByCode("7020602")->stack, 3);
}

TEST(HeroScreen, TellsOnceThatSoulsAreEnoughForAStar) {
  const SampleData data;
  putInBag(data, "7020604", 12);
  const RunningBackend backend(0, "--game " + data.folder);
  const RunningGame game(backend, Files::data() + "/star");
  if (Driver::sees("No")) game.name("Cato");
  // The hint comes by itself some time after the start, so it is waited for, up to 40, and then
  // closed.
  Driver::waitFor("x12", 40);
  Driver::click("OK");
  openHeroes(game);
  Driver::click("x12");
  Driver::click("Next star");
  Driver::wait(1);
  EXPECT_EQ(hero(game).star, 1);
  // The hint was closed once and the star has been taken, so it must not open again however often
  // data is uploaded.
  Driver::wait(35);  // longer than two uploads
  EXPECT_FALSE(Driver::sees("UIHeroSoulHintView(Clone)"));
}
