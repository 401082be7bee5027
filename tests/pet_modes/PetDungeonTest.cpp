// The pet dungeon: new players learn there how pets fight, and behind each city stands its boss.
#include <gtest/gtest.h>

#include "base/buildings/TownCenter.h"
#include "battle/units/AttackComponent.h"
#include "battle_session/replay/BattleData.h"
#include "battle_session/scenes/HighLimitSceneManger.h"
#include "game/buildings/QELBuilding.h"
#include "game/objects/MessageRouter.h"
#include "game/scenes/GameMode.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "pet_modes/line_up/UIPetRaidPickup.h"
#include "pets/collection/PetDungeonData.h"
#include "pets/collection/PetManager.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIQelPet.h"
#include "tests/api/RunningGame.h"
#include "tests/backend/SampleData.h"

TEST(PetDungeon, APetIsLentForPractice) {
  const RunningBackend backend;
  const RunningGame game(backend, Files::data() + "/practice");
  game.name("Cato");
  Driver::click("Pets");
  Driver::wait(1);
  // Taken before the dungeon is entered, so that the comparison at the end shows that practice
  // costs no energy.
  const int energy = QelPet::PetManager::Instance()->DungeonData()->energy_num;
  Driver::click("Dungeon");
  const auto fights = [] { return QuvGameManager::instance()->currentMode() == Mode_PetDungeon; };
  ASSERT_TRUE(FrameLoop::runUntil(fights));
  Driver::wait(2);
  // The player chose no pet on the way here, so the one in the battle is the lent one.
  EXPECT_EQ(PlayerManager::instance()->battleData->BattlePets().size(), 1U);
  EXPECT_EQ(QelPet::PetManager::Instance()->DungeonData()->energy_num, energy);
}

// Edits the sample player so that Forest_1 is won with three stars, which opens the next stage.
// Call it before the backend is started on this folder. The replaced text has to match the file
// exactly, blanks included.
static void letPlayersHaveWonAStage(const SampleData& data) {
  const std::string file = data.folder + "/new_player.json";
  Files::write(file,
               text::replace(*Files::read(file), R"("buy_raid_cost": 10, "challenge_data": [])",
                             R"("buy_raid_cost": 10,
                                      "challenge_data": [{"id": "Forest_1", "star": 3}])"));
}

// A button may appear only after the click before it has taken effect, so each one is waited for
// by name. The second afterwards gives the screen time to settle.
static void clickAll(const std::vector<const char*>& buttons) {
  for (const char* const next : buttons) {
    Driver::waitFor(next);
    Driver::click(next);
    Driver::wait(1);
  }
}

// Gives null while another scene is active, so conditions that run during loading test it before
// they use it.
static Ref<HighLimitSceneManger> field() { return QELCamera::ActiveScene<HighLimitSceneManger>(); }

// Sends damage far beyond any hit points straight to one unit, so the tests need not wait for pets
// to win.
static void strike(int uid) {
  MessageRouter::instance()->SendAttackMessage({.damage = 1'000'000, .receiver = uid});
}

TEST(PetDungeon, TheBossComesOnceTheTownCenterHasFallen) {
  const SampleData data;
  letPlayersHaveWonAStage(data);
  const RunningBackend backend(0, "--game " + data.folder);
  const RunningGame game(backend, Files::data() + "/boss");
  game.name("Cato");
  clickAll({"Pets", "Dungeon", "The Forest", "Dark Forest", "Challenge", "Pets/pfbItem(Clone)",
            "To battle!"});
  ASSERT_TRUE(FrameLoop::runUntil([&] { return field() && field()->townCenter(); }));
  Driver::wait(2);
  // The boss must not be there from the start, or its later arrival would prove nothing about the
  // town center.
  EXPECT_TRUE(field()->GetBattlePets(false).empty());
  strike(field()->townCenter()->uID);
  ASSERT_TRUE(FrameLoop::runUntil([&] { return !field()->GetBattlePets(false).empty(); }, 20));
  Driver::wait(1);
  // The stage may have no data before it is won; that counts as no stars.
  const auto stars = [] {
    const auto stage = QelPet::PetManager::Instance()->GetSingleData("Forest_2");
    return stage ? stage->star : 0;
  };
  // The fall of the town center alone must not win the stage. The stars come only after the boss
  // has been struck down too.
  EXPECT_EQ(stars(), 0);
  for (const auto& boss : field()->GetBattlePets(false)) strike(boss->uID);
  EXPECT_TRUE(FrameLoop::runUntil([&] { return stars() == 3; }, 20));
}

TEST(PetDungeon, FollowersOfARaidBossComeBackAsStrongAsTheyWere) {
  const SampleData data;
  data.letPlayersLeadAnAlliance();
  letPlayersHaveWonAStage(data);
  const RunningBackend backend(0, "--game " + data.folder);
  const RunningGame game(backend, Files::data() + "/raid");
  game.name("Cato");
  clickAll({"Pets", "Raid", "To the bosses", "Stage1", "Choose pets"});
  // The line-up has no accessor here, so it is reached from its Close button, whose parent carries
  // the component.
  auto* const lineUp =
      Driver::find("UIPetRaidPickup(Clone)/Close")->parent()->get<QelPet::UIPetRaidPickup>();
  for (const auto& pet : *QelPet::PetManager::Instance()->PlayerPetItems()) {
    lineUp->SetPetItemPicked(pet);
  }
  clickAll({"To battle!"});
  // Finds the first living enemy that is not the raid boss. It searches anew on each call, since a
  // follower that comes back need not be the same object, and gives null both between scenes and
  // when all followers are down.
  const auto follower = []() -> Ref<QelPet::UIQelPet> {
    if (!field()) return nullptr;
    for (const auto& pet : field()->GetBattlePets(false)) {
      if (!pet->Data()->IsRaidBoss() && pet->IsAlive()) return pet;
    }
    return nullptr;
  };
  ASSERT_TRUE(FrameLoop::runUntil([&] { return follower() != nullptr; }, 20));
  // Remembers the strength of a follower before any has fallen, as the measure for those that come
  // back.
  const int hitPoints = follower()->totalHP(), damage = follower()->attackComponent()->damage();
  // Strikes until no follower is left alive. Only then does the next wait prove a return instead
  // of finding one that never fell. The short pause lets the game carry out each strike.
  while (follower()) {
    strike(follower()->uID);
    Driver::wait(0.1f);
  }
  ASSERT_TRUE(FrameLoop::runUntil([&] { return follower() != nullptr; }, 20));
  EXPECT_EQ(follower()->totalHP(), hitPoints);
  EXPECT_EQ(follower()->attackComponent()->damage(), damage);
}
