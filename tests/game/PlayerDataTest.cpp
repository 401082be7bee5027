// What a player owns: spending, limits, and what is told to the server.
#include <gtest/gtest.h>

#include "game/player/PlayerData.h"
#include "game/player/ServerResData.h"

namespace {

struct Player : testing::Test {
  std::shared_ptr<PlayerData> player = std::make_shared<PlayerData>();
};

TEST_F(Player, SpentGemsAreKeptApartUntilTheyAreConfirmed) {
  player->InitGem(100);
  // The gain of 5 does not show in the count: only the two losses do, 100 - 5 - 5 = 90. The
  // checked count stays at 100 until SetCheckGem(), and GetAddGem() gives the 10 between them.
  for (const int change : {5, -5, -5}) player->AddGem(change);
  EXPECT_EQ(player->GetGem(), 90);
  EXPECT_EQ(player->GetCheckGem(), 100);
  EXPECT_EQ(player->GetAddGem(), 10);
  player->SetCheckGem();
  EXPECT_EQ(player->GetCheckGem(), 90);
  EXPECT_EQ(player->GetGem(), 90);
}

TEST_F(Player, TheVaultHoldsNoMoreThanThereIs) {
  player->InitGold(300);
  player->InitVaultCapacity(80);
  player->AddGold(-1000);
  // Gold stops at 0, while GetOldGold() keeps the plain sum, 300 - 1000 = -700. The vault shrinks
  // from 80 to 0 along with the gold.
  EXPECT_EQ(player->GetGold(), 0);
  EXPECT_EQ(player->GetOldGold(), -700);
  EXPECT_EQ(player->GetVaultCapacity(), 0);
  EXPECT_TRUE(player->NeedUpdateVaultCapacity);
}

TEST_F(Player, TakesOverWhatTheServerTellsUpToTheCapacity) {
  player->InitGoldMax(5000);
  player->InitIron(7);
  ServerResData res;
  res.gold = 9000;
  player->SyncCheckServerData(res);
  EXPECT_EQ(player->GetGold(), 5000);
  EXPECT_EQ(player->GetIron(), 7) << "iron was not told";
}

TEST_F(Player, StepsAndTimesKeepTheirRules) {
  // A lower step after a higher one is ignored, but -1 is taken even after 7.
  player->SetTutorial(7);
  player->SetTutorial(5);
  EXPECT_EQ(player->GetTutorial(), 7);
  player->SetTutorial(-1);
  EXPECT_EQ(player->GetTutorial(), -1);
  player->InitShieldTime(0);
  EXPECT_EQ(player->GetRealShieldTime(), 120);
  EXPECT_EQ(player->GetSoldierLevel(99), 0);
  EXPECT_EQ(player->GetSoldierLevel(801), -1);
}

}  // namespace
