// A player lets his pets fight those of another one, from the search to the way home.
#include <gtest/gtest.h>

#include "engine/object/Node.h"
#include "game/scenes/GameMode.h"
#include "game/scenes/QuvGameManager.h"
#include "modes/championship/ChampionBattleData.h"
#include "modes/championship/ChampionshipManager.h"
#include "pet_modes/battle/PetReplayManager.h"
#include "pet_modes/battle/PlayerPetPvpData.h"
#include "pet_modes/pvp/UIPetPlayerCard.h"
#include "pet_modes/pvp/UIPetSearchOppo.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/PlayerInfo.h"
#include "scripting/QelCsProxy.h"
#include "tests/api/RunningGame.h"

// Does nothing unless PICTURES names a folder. The display is enlarged just for the picture, and a
// frame of no duration draws the new size without moving the game on. Afterwards it goes back to
// 480 by 270.
static void picture(const std::string& name) {
  if (!std::getenv("PICTURES")) return;
  Display::resize(1280, 720);
  FrameLoop::frame(0);
  Driver::savePicture(std::getenv("PICTURES") + ("/" + name + ".png"));
  Display::resize(480, 270);
}

TEST(PetFight, PetsOfTwoPlayersFightAndTheServerKeepsTheResult) {
  const RunningBackend backend;
  const RunningGame game(backend, Files::data() + "/petfight");
  game.name("Cato");
  if (std::getenv("PICTURES")) Log::printing(true);
  QelPet::PetManager& pets = *QelPet::PetManager::Instance();
  pets.EnterPvp();
  const auto search = QelPet::UIPetSearchOppo::Open();
  Driver::wait(2);
  picture("search");
  // Both sides must have arrived by now, since the search shows them and the next line reads the
  // player's own.
  ASSERT_TRUE(pets.PlayerPvpData() && pets.OppoPvpData());
  EXPECT_EQ(pets.PlayerPvpData()->info->nickname, "Cato");
  // Other players unfold, even if the line-up was looked at meanwhile.
  Driver::click("Other players");
  // Half a second is meant to catch the list while it is still unfolding, so that the line-up
  // opens over it.
  Driver::wait(0.5f);
  Driver::click("Fight");
  Driver::wait(1);
  Driver::click("Close");
  Driver::wait(4);
  const auto* const row = search->node().firstBelow<QelPet::UIPetPlayerCard>();
  ASSERT_TRUE(row);
  // A scale of 1 means that the row has unfolded fully; a smaller one would show that opening the
  // line-up had stopped it halfway.
  EXPECT_FLOAT_EQ(row->node().localScale().x, 1);
  Driver::click("Fight");
  Driver::wait(1);
  picture("lineup");
  Driver::click("Start");
  const auto mode = [] { return QuvGameManager::instance()->currentMode(); };
  ASSERT_TRUE(FrameLoop::runUntil([&] { return mode() == Mode_PetPvp; }));
  Driver::wait(5);
  picture("fight");
  // Read while the fight is still running, so the reward at its end shows as a difference.
  const int coins = game.player().pet_coin;
  // A fight has no fixed length, so this looks for the button once per wait and gives up after
  // 400. The assertion below then tells a fight that never ended from later failures.
  for (int i = 0; i < 400 && !Driver::sees("Continue"); ++i) Driver::wait(1);
  Driver::wait(2);
  picture("result");
  ASSERT_TRUE(Driver::sees("Continue"));
  Driver::click("Continue");
  Driver::wait(5);
  EXPECT_EQ(mode(), MODE_Build);
  picture("home");
  EXPECT_GT(game.player().pet_coin, coins);
  Driver::click("Pet shop");
  Driver::wait(1);
  picture("shop");
  Driver::click("Close");

  // The record shows the same battle.
  QelPet::PetReplayManager& record = *QelPet::PetReplayManager::Instance();
  // The record passes through JSON instead of being handed over as objects, so the test also
  // covers what is lost or changed in that form.
  ASSERT_TRUE(record.StartJsonReplay(ZVSnsProxy::jsonEncode(record.Logs())));
  ASSERT_TRUE(FrameLoop::runUntil([&] { return record.InReplaying(); }));
  Driver::wait(5);
  picture("replay");
  EXPECT_EQ(mode(), Mode_PetReplay);
}

// Until the board has come back.
static void fightForTheChampionship() {
  Driver::waitFor("My battle");
  Driver::click("My battle");
  Driver::waitFor("To battle!");
  Driver::click("To battle!");
  // The limit of 400 leaves room for a whole battle; the other waits here are for screens only.
  Driver::waitFor("Continue", 400);
  Driver::wait(1);
  Driver::click("Continue");
  Driver::waitFor("My battle", 20);
}

TEST(PetFight, OfTheChampionshipIsKeptForOthers) {
  const RunningBackend backend;
  const RunningGame game(backend, Files::data() + "/champions");
  game.name("Cato");
  Driver::click("Games");
  Driver::wait(1);
  Driver::click("pet_champion");
  fightForTheChampionship();
  // The id is read after the battle, when the data belongs to the fight just finished. Together
  // with the player's GUID it forms the query under which the server must find the record.
  const std::string battle = Championship::ChampionshipManager::Current()->QBattleData()->battle_id;
  const std::string address = "replay?player=" + game.player().GUID + "&battle=" + battle;
  // Asks the backend directly instead of through the game, as somebody else would who knows only
  // player and battle.
  const auto record = RunningBackend::finish(WebRequest::get(backend.address(address)));
  EXPECT_EQ(record->status(), 200) << "others can watch it";
}

// Only the scripts of a server that takes part in it offer it.
TEST(PetFight, OfTheChampionshipOfAllServersComesBackToItsOwnBoard) {
  const RunningBackend backend;
  const RunningGame game(backend, Files::data() + "/allservers");
  game.name("Cato");
  // Enters through the call for a click on an activity, with no button on the screen to press.
  QuvLua::QelCsProxy::Instance()->OnActivityClick("pet_crosschampion", nullptr);
  fightForTheChampionship();
  // "My battle" alone does not tell one board from another, so the return is checked by the name
  // of this championship's own window.
  Driver::waitFor("UIPetCrossQualifiers(Clone)/Close");
}
