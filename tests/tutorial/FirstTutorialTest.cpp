// The first tutorial as a new player goes through it, and the ways out of it: each of them leads to
// a name and a village with the same buildings.
#include <gtest/gtest.h>

#include "base/scene/BuildSceneManager.h"
#include "engine/object/Scene.h"
#include "engine/store/Settings.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "heroes/data/HeroData.h"
#include "tests/api/RunningGame.h"
#include "tests/backend/SampleData.h"
#include "tutorial/TutRoot.h"

namespace {

// Gets past the question whether to play the tutorial. Both forms of it have a "No"; where no
// "Yes" stands beside it, that "No" is pressed to come to the form that has one.
void accept() {
  Driver::waitFor("No", 20);
  if (!Driver::sees("Yes")) Driver::click("No");  // no friend has sent him
  Driver::waitFor("Yes");
  Driver::click("Yes");
}

// Hears out who speaks until that can be clicked.
void reach(const std::string& what) {
  // Gives up after 300 rounds with a wait of 0.5 each, 150 in all, and then tries the click
  // regardless.
  for (int i = 0; i < 300 && !Driver::sees(what); ++i) {
    // The mask over the screen takes the click that lets the speaker go on. The loop looks for the
    // target first, so no click goes to the mask once the target is there.
    if (Driver::sees("m_PeopleMask")) Driver::click("m_PeopleMask");
    Driver::wait(0.5f);
  }
  Driver::click(what);
}

// Plays the battle: picks each card by its caption, hearing out whoever speaks before it, and then
// clicks the field once for each soldier, 62 times in all. The last two cards share a caption, so
// each is looked up only when its turn comes.
void sendTroops() {
  for (const auto& [card, count] : std::initializer_list<std::pair<const char*, int>>{
           {"X20", 20}, {"X15", 15}, {"X25", 25}, {"X1", 1}, {"X1", 1}}) {
    reach(card);
    Driver::wait(0.5f);
    // The places repeat after five clicks: x runs 60, 63, 66, 69, 72 and starts again, while y
    // stays 110.
    for (int i = 0; i < count; ++i) Driver::click(Vec2{60.0f + i % 5 * 3, 110});
  }
}

// What every way through or out of the tutorial must leave behind. The click on the shop comes
// last because it changes the screen for whatever would follow.
void expectVillage(const RunningGame& game) {
  EXPECT_FALSE(TutRoot::sTutorialMode());
  // The key ends in the player's GUID, so the setting is looked up for the player who is now in
  // the game.
  EXPECT_EQ(Settings::text("LUBV_" + PlayerManager::instance()->Player->GUID), "3.10")
      << "repairs are for older cities";
  EXPECT_LT(game.player().GetTutorial(), 0);
  const auto home = QELCamera::instance()->buildSceneManager();
  EXPECT_EQ(home->GetBuildingCount(BID_ArcherTower), 1);
  EXPECT_EQ(home->GetBuildingCount(BID_Shrine), 1);
  EXPECT_EQ(home->GetBuildingCount(BID_Hut), 2);
  EXPECT_EQ(game.player().heroDict.size(), 1) << "the hero of the battle was only lent";
  EXPECT_EQ(game.player().heroDict.get(HID_Mercenary)->slotIndex, 1);
  Driver::click("Shop");  // nothing covers the screen
}

}  // namespace

// The parameter tells whether IntegratedTraining keeps its "1" in the gameplay table (true) or is
// set to "0" (false).
class FirstTutorial : public testing::TestWithParam<bool> {};

TEST_P(FirstTutorial, LeadsThroughBattleBuildingAndTraining) {
  // The table is changed before the backend starts, since the backend is handed this folder on its
  // command line.
  const SampleData data;
  if (!GetParam())
    data.change("tables/cnf_gameplay.json", R"("IntegratedTraining", "data": "1")",
                R"("IntegratedTraining", "data": "0")");
  const RunningBackend backend(0, "--game " + data.folder);
  const RunningGame game(backend, Files::data() + "/tutorial");
  accept();
  sendTroops();
  reach("Return home");
  reach("Shop");
  EXPECT_FALSE(Driver::find("m_PeopleMask")->send("OnClick"))
      << "who clicks before the page is there is not heard at his next click either";
  for (const char* const next :
       {"Defenses", "BID_ArcherTower", "Confirm", "02-FinishNow", "08-Train"}) {
    reach(next);
  }
  reach("SoldierCard(Train)(Clone)");
  Driver::wait(2);
  EXPECT_FALSE(Scene::find("m_VillagerDialog/m_People/m_PeopleBackground"))
      << "the villager stands before the soldiers";
  Driver::hold("SoldierCard(Train)(Clone)", 8);  // not more than the camp has room for
  // The hut is done with at Confirm, and the shop is opened again at once; the shrine is followed
  // by a click to finish it. The list ends at the box for the name, which has to be open before a
  // name can be chosen.
  for (const char* const next :
       {"10-Btn-FinishNow", "Shop", "Resources", "BID_Hut", "Confirm", "Shop", "Army", "BID_Shrine",
        "Confirm", "02-FinishNow", "m_InputBox"}) {
    reach(next);
  }
  NewPlayer::choose("Cato");
  expectVillage(game);
}

// Bool() gives false and true, so the whole tutorial is played once with each setting of the
// table.
INSTANTIATE_TEST_SUITE_P(SharedTraining, FirstTutorial, testing::Bool());

TEST(FirstTutorials, CanBeRefused) {
  const RunningBackend backend;
  const RunningGame game(backend, Files::data() + "/refused");
  NewPlayer::begin("Cato");
  expectVillage(game);
}

TEST(FirstTutorials, IsOfferedAgainAndCanBeLeft) {
  const RunningBackend backend;
  const std::string folder = Files::data() + "/left";
  {
    // The inner block closes this game before the next one opens the same folder, while the
    // backend runs on between them.
    const RunningGame game(backend, folder);
    accept();
    Driver::wait(3);
  }
  const RunningGame game(backend, folder);
  // This only gets through if the question is put again, although it was answered with "Yes" the
  // first time.
  accept();
  Driver::wait(3);
  Driver::click("Skip");  // while the village is attacked
  NewPlayer::choose("Cato");
  expectVillage(game);
}

TEST(FirstTutorials, CanBeLeftInItsBattle) {
  const RunningBackend backend;
  const RunningGame game(backend, Files::data() + "/battle");
  accept();
  // A card has been picked but no soldier is placed yet, so the battle is left before it has a
  // result.
  reach("X20");
  Driver::click("Skip");
  NewPlayer::choose("Cato");
  expectVillage(game);
}

// The result of the battle, and a page of the shop that offers what he is given now.
TEST(FirstTutorials, CanBeLeftWithAWindowOpen) {
  const RunningBackend backend;
  // Both rounds share one backend, so each has a folder and a player's name of its own. The first
  // presses Skip over the result of the battle, the second over the page of defenses.
  for (const bool inShop : {false, true}) {
    const RunningGame game(backend, Files::data() + (inShop ? "/shop" : "/result"));
    accept();
    sendTroops();
    Driver::waitFor("Return home", 300);
    for (const char* const next : {"Return home", "Shop", "Defenses"}) {
      if (inShop) reach(next);
    }
    Driver::click("Skip");
    NewPlayer::choose(inShop ? "Brutus" : "Cato");
    expectVillage(game);
  }
}
