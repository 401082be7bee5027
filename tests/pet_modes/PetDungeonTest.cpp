// New players learn in the pet dungeon how pets fight.
#include <gtest/gtest.h>

#include "battle_session/replay/BattleData.h"
#include "game/scenes/GameMode.h"
#include "game/scenes/QuvGameManager.h"
#include "pets/collection/PetDungeonData.h"
#include "pets/collection/PetManager.h"
#include "pets/fighting/PetData.h"
#include "tests/api/RunningGame.h"

TEST(PetDungeon, APetIsLentForPractice) {
  const RunningBackend backend;
  const RunningGame game(backend, Files::data() + "/practice");
  game.name("Cato");
  Driver::click("Pets");
  Driver::wait(1);
  Driver::click("Dungeon");
  Driver::waitFor("Practice");
  const int energy = QelPet::PetManager::Instance()->DungeonData()->energy_num;
  Driver::click("Practice");
  const auto fights = [] { return QuvGameManager::instance()->currentMode() == Mode_PetDungeon; };
  ASSERT_TRUE(FrameLoop::runUntil(fights));
  Driver::wait(2);
  EXPECT_EQ(PlayerManager::instance()->battleData->BattlePets().size(), 1U);
  EXPECT_EQ(QelPet::PetManager::Instance()->DungeonData()->energy_num, energy);
}
