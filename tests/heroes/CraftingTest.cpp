// What smiths and heroes do for each other: artifacts eat others, the temple smiths a dagger, and a
// hero follows another one. All of it is on the server afterwards.
#include <gtest/gtest.h>

#include "game/objects/QELObjectID.h"
#include "heroes/crafting/UIBlacksmithshopCreator.h"
#include "heroes/crafting/UISacrifice.h"
#include "heroes/crafting/UISmithingManager.h"
#include "heroes/data/HeroData.h"
#include "heroes/data/PlayerDataExtra.h"
#include "heroes/data/SkinDataManager.h"
#include "heroes/screens/SkinScreens.h"
#include "inventory/items/Equipment.h"
#include "inventory/items/ItemDataManager.h"
#include "inventory/items/SmithData.h"
#include "tests/api/RunningGame.h"
#include "tests/backend/SampleData.h"

namespace {

// Codes of items: the artifact is fed with offerings, and the dagger is what gets smithed.
constexpr const char *artifact = "1060001", *offering = "1060009", *dagger = "1030003";

// More in the bag and a second hero.
void enrich(const SampleData& game) {
  // Patches the text of the new player's file instead of building one. What is inserted goes in
  // front of an existing entry and ends with a comma, so the lists stay valid JSON.
  std::string text = *Files::read("backend/data/new_player.json");
  std::string items;
  int guid = 100;
  for (const auto& [code, number] : {std::pair{artifact, 1},
                                     {offering, 1},
                                     {offering, 1},
                                     {dagger, 1},
                                     {"3010001", 90},
                                     {"2040001", 20}}) {
    // The guids run from 100 to 105 and, less 90, give the positions 10 to 15, so no two of these
    // items share a place.
    items += fmt::format(R"({{"item_guid": "{0}", "item_code": "{1}", "level": 0, "place": 0,
                              "position": {2}, "stack": {3}}},)",
                         guid, code, guid - 90, number);
    ++guid;
  }
  // Searches from "capacity" onwards, so that the items land in the list that follows it and not
  // in an earlier one.
  text.insert(text.find("{\"item_guid\"", text.find("\"capacity\"")), items);
  text.insert(text.find("{\"hero_id\""),
              R"({"hero_id": 601, "level": 1, "slot_index": 0, "hp": -1, "exp": 0,
                  "recover_start_time": 0, "position": -1, "star": 0},)");
  // The 9 is the length of the replaced text, quotes and blank included.
  text.replace(text.find("\"iron\": 0"), 9, "\"iron\": 5000");
  // One piece of 9010002 and a pile of 40 of 9010001, which the tests of skins wear, throw away or
  // use up.
  text.insert(text.find("\"role\""), R"("skins": [
      {"item_guid": "201", "item_code": "9010002", "level": 1, "place": 0, "position": 0,
       "stack": 1, "hero_id": -1},
      {"item_guid": "202", "item_code": "9010001", "level": 1, "place": 0, "position": 1,
       "stack": 40, "hero_id": -1}],)");
  game.write("new_player.json", text);
}

// Gives the first item with this code in the running game's bag, or null if there is none. The
// pointer should be fetched anew after each step, since items can be replaced or used up.
std::shared_ptr<Inv::Item> held(const char* code) {
  return ItemDataManager::Instance()->GetFirstItemByCode(code);
}

}  // namespace

// Goes through sacrifice, smithing and followers in one game, then starts a second one on the same
// backend and folder to see what was stored. The player's file has to be enriched before the
// backend is started on it.
TEST(Crafting, FeedsArtifactsSmithsAndPairsHeroes) {
  const SampleData rich;
  enrich(rich);
  const RunningBackend backend(0, "--game " + rich.folder);
  const std::string folder = Files::data() + "/crafting";
  {
    const RunningGame game(backend, folder);
    game.name("Cato");

    QuvUI::UISacrifice::Open(held(artifact));
    Driver::wait(1);
    // Selects both offerings, which are eaten together and lift the artifact from level 0 to 1.
    Driver::click("btnSelectedAll");
    Driver::click("btnSacrifice");
    Driver::wait(1);
    EXPECT_FALSE(held(offering));
    EXPECT_EQ(held(artifact)->level, 1);
    Driver::click("Close");

    QuvUI::UISmithingManager::Open();
    Driver::wait(0.5f);
    Driver::click("Choose");
    Driver::click("Weapon");
    Driver::wait(0.5f);
    Driver::click("Smith this");
    Driver::wait(0.5f);
    Driver::click("Smith");
    Driver::wait(3);
    // The dagger has no smithing data until the first strike is done, so this must hold before its
    // levels are read. The stack of 90 is the material and has to shrink.
    ASSERT_TRUE(held(dagger)->SmData());
    EXPECT_GE(held(dagger)->SmData()->smith_levels.at(0)->smithing_rate, 20);
    EXPECT_LT(held("3010001")->stack, 90);
    // Starts another strike and closes the screen 0.2 later, so the work ends without its window.
    Driver::click("Smith");
    Driver::wait(0.2f);
    Driver::click("Close");  // while the hammer still strikes
    Driver::click("Chest");  // there is none
    Driver::wait(3);
    Driver::click("Close");

    Driver::click("Heroes");
    Driver::wait(1.5f);
    Driver::click("returnBtn");
    Driver::wait(1);
    Driver::click("Followers");
    Driver::wait(0.5f);
    Driver::click("pfbFollowIcon(Clone)");
    Driver::wait(1);
  }
  // The first game ended with its block, so whatever is seen from here on was loaded again.
  const RunningGame game(backend, folder);
  EXPECT_EQ(held(artifact)->level, 1);
  EXPECT_TRUE(held(dagger)->SmData());
  const auto follower = game.player().GetHeroData(HID_Centurion);
  ASSERT_TRUE(follower && follower->MasterHero());
  EXPECT_EQ(follower->MasterHero()->master_hero_id, HID_Mercenary);
}

static void openSkins() {
  Driver::click("Heroes");
  Driver::wait(1.5f);
  Driver::click("Tabs/Skins");
  Driver::wait(1);
}

TEST(Skins, AreWornAndThrownAway) {
  const SampleData rich;
  enrich(rich);
  const RunningBackend backend(0, "--game " + rich.folder);
  const std::string folder = Files::data() + "/skins";
  // Gives the wing skin that the hero wears, or null. It is asked in both games, so it must not
  // keep a result.
  const auto worn = [] {
    return QuvData::SkinDataManager::Instance()->FindSkinDataByHero(HID_Mercenary,
                                                                    EConfig::Parts::wing, true);
  };
  {
    const RunningGame game(backend, folder);
    game.name("Cato");
    openSkins();
    const int attack = game.player().GetHeroData(HID_Mercenary)->BattleAtk();
    Driver::click("Skins/tsfItemRoot/pfbItem(Clone)");
    Driver::click("Equip");
    Driver::wait(1);
    ASSERT_TRUE(worn());
    // Equal is enough, as a skin need not raise the attack.
    EXPECT_GE(game.player().GetHeroData(HID_Mercenary)->BattleAtk(), attack);
    // The pile is found by the count on its icon. Once it is gone, only the worn skin is left,
    // hence the single entry after the restart.
    Driver::click("x40");
    Driver::click("Throw away");
    Driver::wait(0.5f);
    Driver::click("OK");
    Driver::wait(1);
  }
  const RunningGame game(backend, folder);
  EXPECT_TRUE(worn());
  EXPECT_EQ(QuvData::SkinDataManager::Instance()->PlayerSkinList().size(), 1);
}

TEST(Skins, AreMadeOfTheirSouls) {
  const SampleData rich;
  enrich(rich);
  const RunningBackend backend(0, "--game " + rich.folder);
  const std::string folder = Files::data() + "/souls";
  // Adds up the stacks, since the same code may lie in more than one entry.
  const auto counted = [](const char* code) {
    int number = 0;
    for (const auto& skin : QuvData::SkinDataManager::Instance()->PlayerSkinList()) {
      if (skin->item_code == code) number += skin->stack;
    }
    return number;
  };
  {
    const RunningGame game(backend, folder);
    game.name("Cato");
    openSkins();
    Driver::click("btnSkinSmith");
    Driver::wait(1);
    Driver::click("Make/bagView/tsfItemRoot/UISkinRef(Clone)");
    // The first round turns 30 of the 40 souls into a second piece: 10 and 2 are left. The next
    // would need 30 again, so the same numbers are expected.
    for (int i = 0; i < 2; ++i) {  // the second time there are too few souls
      Driver::click("Make it");
      Driver::wait(1.5f);
      EXPECT_EQ(counted("9010001"), 10);
      EXPECT_EQ(counted("9010002"), 2);
    }
  }
  const RunningGame game(backend, folder);
  EXPECT_EQ(counted("9010001"), 10);
  EXPECT_EQ(counted("9010002"), 2);
}

TEST(Smith, ImprovesAnItemWithACopyOfIt) {
  const SampleData rich;
  enrich(rich);
  rich.write("new_player.txt", *Files::read("backend/data/maps/town7.txt"));  // it holds iron
  const RunningBackend backend(0, "--game " + rich.folder);
  const std::string folder = Files::data() + "/improve";
  // Of the two offerings one is used up and the other rises to level 1. It is checked in the game
  // that did it and again after a restart.
  const auto expectImproved = [] {
    EXPECT_EQ(ItemDataManager::Instance()->GetItemNumber(offering), 1);
    EXPECT_EQ(held(offering)->level, 1);
  };
  {
    const RunningGame game(backend, folder);
    game.name("Cato");
    UIBlacksmithshopCreator::create();
    Driver::wait(1);
    // The icon picks the item to improve, and the confirmed choice after it the copy that is given
    // up.
    Driver::click("Enhance/BagIcons/UIItemRef(Clone)");
    Driver::wait(0.5f);
    Driver::click("btnConfirm");
    Driver::wait(0.5f);
    Driver::click("Enhance/btnEnhance");
    Driver::wait(1.5f);
    expectImproved();
  }
  const RunningGame game(backend, folder);
  expectImproved();
}

TEST(Skins, AreShownFromTheSmithAtOnce) {
  const SampleData rich;
  enrich(rich);
  const RunningBackend backend(0, "--game " + rich.folder);
  const RunningGame game(backend, Files::data() + "/smithbag");
  game.name("Cato");
  // Opens the smith's view directly, so the bag has not been shown before and must fill itself
  // when it is opened from here.
  QuvUI::openSkinScreen(QuvData::cSkinView::SkinSmith);
  Driver::wait(1);
  Driver::click("Bag");
  Driver::wait(1.5f);
  EXPECT_TRUE(Driver::sees("Skins/tsfItemRoot/pfbItem(Clone)"));
}
