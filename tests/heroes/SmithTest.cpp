// The smith breaks a sword down, rests, and gets up for diamonds.
#include <gtest/gtest.h>

#include "heroes/crafting/UIBlacksmithshopCreator.h"
#include "inventory/items/ItemDataManager.h"
#include "tests/api/RunningGame.h"

TEST(Smith, BreaksEquipmentDown) {
  constexpr const char *sword = "1030001", *scrap = "3010001";
  // Backend and folder are made outside the inner block, so the second game meets the same server
  // and the same files as the first.
  const RunningBackend backend;
  const std::string folder = Files::data() + "/smith";
  int gems = 0;
  {
    const RunningGame game(backend, folder);
    game.name("Cato");
    gems = game.player().GetGem();
    UIBlacksmithshopCreator::create();
    Driver::wait(1);
    Driver::click("Break down");
    Driver::wait(1);
    Driver::click("rootUIEquipments/UIItemRef(Clone)");
    Driver::click("btnDecomposed");
    Driver::wait(1);
    const ItemDataManager& bag = *ItemDataManager::Instance();
    // The sword has to be gone and one scrap has to be there, so the break-down exchanges the item
    // and does not just add material.
    EXPECT_EQ(bag.GetItemNumber(sword), 0);
    EXPECT_EQ(bag.GetItemNumber(scrap), 1);
    EXPECT_GT(bag.CountDown(), 7000);
    Driver::click("btnClearCD");
    Driver::click("OK");
    Driver::wait(1);
    EXPECT_EQ(bag.CountDown(), 0);
    EXPECT_LT(game.player().GetGem(), gems);
    // Read again after paying, because the restarted game has to show the balance that the payment
    // left.
    gems = game.player().GetGem();
  }
  const RunningGame game(backend, folder);
  EXPECT_EQ(ItemDataManager::Instance()->GetItemNumber(scrap), 1);
  EXPECT_EQ(ItemDataManager::Instance()->CountDown(), 0);
  EXPECT_EQ(game.player().GetGem(), gems);
}
