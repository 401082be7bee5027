// The game logs in against the server program, changes what it knows of its player, uploads that
// and starts again: everything is there.
#include <gtest/gtest.h>

#include "api/items/InvGetItemsEvent.h"
#include "api/items/InvUseItemEvent.h"
#include "engine/store/Files.h"
#include "game/objects/QELObjectID.h"
#include "heroes/data/HeroData.h"
#include "inventory/items/BagItemData.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemDataManager.h"
#include "net/session/CmdCallEvent.h"
#include "tests/api/RunningGame.h"

namespace {

// Looked up at each call, since the second RunningGame resets the statics and a reference kept
// from the first game would be stale.
BagItemData& bag() { return *ItemDataManager::Instance()->SelfData(); }

}  // namespace

TEST(Login, BringsBackWhatWasUploadedBefore) {
  // Both games use this folder and the same device, so the server meets the same player twice.
  const std::string folder = Files::data() + "/login";
  const RunningBackend backend;
  std::string id;
  {
    // The block ends the first game before the second begins. Only the id outlives it, as a copy.
    RunningGame game(backend, folder);
    ASSERT_EQ(Scene::name(), "2dtest") << Driver::screen();
    PlayerData& player = game.player();
    id = player.GUID;
    EXPECT_EQ(player.GetGold(), 1000);
    ASSERT_TRUE(player.GetHeroData(HID_Mercenary));

    player.SetNickName("Cato");
    player.SetGold(2345);
    player.SetFood(99);
    HeroData& hero = *player.GetHeroData(HID_Mercenary);
    hero.level = 2;
    hero.exp = 7;
    // Level and exp are plain fields that were set directly, so the hero has to be marked as
    // changed for the upload.
    hero.IsDirty(true);
    player.SetSoldierLevel(AID_Archer, 2);
    player.SetTutorial(5);
    const auto upload = std::make_shared<CmdCallEvent>();
    // Collects the changes made above. The upload must be answered before the bread is used,
    // because the server adds to the exp it knows.
    ASSERT_TRUE(upload->setData());
    EXPECT_EQ(RunningGame::send(upload), 0);

    // The first item of the bag is a sword, the second bread.
    const auto sword = bag().items.at(0), bread = bag().items.at(1);
    const auto learn = std::make_shared<InvUseItemEvent>();
    learn->setTargetAndGuid(InvUseItemEvent::ToWhat::Hero, HID_Mercenary, bread->item_guid);
    EXPECT_EQ(RunningGame::send(learn), 0);
    // 7 came with the upload and 100 from the bread, so the server answers 107.
    EXPECT_EQ(learn->Data()->hero->left_exp, 7 + 100);
    EXPECT_EQ(bread->stack, 4);
    sword->place = Inv::Item::InTheHero;
    const auto wear = std::make_shared<InvMoveEquipItemEvent>();
    wear->setTargetAndItems(HID_Mercenary, {sword});
    EXPECT_EQ(RunningGame::send(wear), 0);
  }
  RunningGame again(backend, folder);
  ASSERT_EQ(Scene::name(), "2dtest") << Driver::screen();
  PlayerData& player = again.player();
  EXPECT_EQ(player.GUID, id);
  EXPECT_EQ(player.GetNickName(), "Cato");
  EXPECT_EQ(player.GetGold(), 2345);
  EXPECT_EQ(player.GetFood(), 99);
  const auto hero = player.GetHeroData(HID_Mercenary);
  ASSERT_TRUE(hero);
  EXPECT_EQ(hero->level, 2);
  EXPECT_EQ(hero->exp, 7 + 100);
  ASSERT_EQ(hero->equipment_list->size(), 1);
  // Compares the items themselves: the hero wears the very sword that lies in the bag, not a copy
  // of it.
  EXPECT_EQ(hero->equipment_list->at(0), bag().items.at(0));
  EXPECT_EQ(bag().items.at(1)->stack, 4);
  EXPECT_EQ(player.GetSoldierLevel(AID_Archer), 2);
  // 5 was uploaded, but a player with a name comes back with a negative value, which stands for a
  // finished tutorial.
  EXPECT_LT(player.GetTutorial(), 0) << "who has a name is through";
}
