// Heroes are put on roads, and the log of a battle that the server has fought plays on the board.
#include <gtest/gtest.h>

#include "engine/widgets/Label.h"
#include "engine/widgets/Slider.h"
#include "game/objects/QELObjectID.h"
#include "heroes/data/HeroData.h"
#include "modes/hero_war/MimicAvatarCard.h"
#include "modes/hero_war/MimicHeroIcon.h"
#include "modes/hero_war/MimicWarData.h"
#include "modes/hero_war/MimicWarReportUI.h"
#include "modes/hero_war/MimicWarSettingsUI.h"
#include "tests/api/RunningGame.h"

using namespace MimicWar;

// CopyProperties merges level by level: what the reply leaves out stays, and what it brings is
// taken over. The sizes 2, 3 and 1 differ so that each list can be told apart afterwards.
TEST(MimicWar, RepliesAddToWhatIsKnown) {
  MimicSummaryData known, told;
  known.player = std::make_shared<MimicPlayerData>();
  known.player->attack_hero_list = std::make_shared<MimicPlayerData::AvatarList>(2);
  known.buffs = std::make_shared<MimicWarBuffers>();
  known.buffs->player = std::make_shared<MimicWarBuffers::BufferList>(3);
  told.player = std::make_shared<MimicPlayerData>();
  told.player->status = std::make_shared<MimicPlayerStatus>();
  told.player->status->star = 4;
  told.buffs = std::make_shared<MimicWarBuffers>();
  // Both sides have buffs, but with different lists inside. Taking over the whole object would
  // lose the player's three.
  told.buffs->oppo = std::make_shared<MimicWarBuffers::BufferList>(1);
  known.CopyProperties(told);
  EXPECT_EQ(known.player->attack_hero_list->size(), 2u);
  EXPECT_EQ(known.player->status->star, 4);
  EXPECT_EQ(known.buffs->player->size(), 3u);
  EXPECT_EQ(known.buffs->oppo->size(), 1u);
}

// The frame is the time divided by the length of a frame, cut down to a whole number. 0.3 / 0.2 is
// 1.5 and gives frame 1, where rounding would give 2. A time right on the border, 0.2, belongs to
// the later frame.
TEST(MimicWar, CommandsPlayInTheFrameOfTheirTime) {
  const std::pair<float, int> frames[] = {{0, 0}, {0.1f, 0}, {0.2f, 1}, {0.3f, 1}};
  for (const auto& [time, frame] : frames) {
    MimicCmd command;
    command.time = time;
    EXPECT_EQ(command.Frame(0.2f), frame) << time;
  }
}

TEST(MimicWar, HeroesWalkOnRoadsAndBattlesPlay) {
  const RunningBackend backend;
  const RunningGame game(backend, Files::data() + "/mimic");
  game.name("Cato");

  // The screen is made directly, without the way through the menu, so the test itself calls the
  // steps that fill it, in this order.
  auto* const roads =
      MimicWarManagerUI::NewUIInst(MimicWarManagerUI::cAbName, MimicWarSettingsUI::cResName)
          ->get<MimicWarSettingsUI>();
  roads->Init();
  roads->InitHeros();
  const auto summary = std::make_shared<MimicSummaryData>();
  // The player data is empty: no hero stands on a road yet.
  summary->player = std::make_shared<MimicPlayerData>();
  roads->OnPlayerDataReceived(summary);
  const Ref<MimicHeroIcon> hero = roads->FindHeroIcon(HID_Mercenary);
  ASSERT_TRUE(hero);
  MimicPathSelector& road = *roads->paths.at(0);
  // A drop moves the icon to another parent. The first one is kept to see that the icon leaves it
  // and comes back.
  Node* const pool = hero->node().parent();
  road.road = 1;
  road.OnDrop(&hero->node());
  ASSERT_TRUE(roads->FindAvatar(HID_Mercenary));
  EXPECT_EQ(roads->GetPathAvatar(1), 1);
  EXPECT_NE(hero->node().parent(), pool);
  road.road = -1;  // takes heroes off the roads
  road.OnDrop(&hero->node());
  EXPECT_FALSE(roads->FindAvatar(HID_Mercenary));
  EXPECT_EQ(hero->node().parent(), pool);
  roads->node().destroy();

  const Ref<MimicWarReportUI> board = MimicWarReportUI::Open();
  ASSERT_TRUE(board);
  // Each command has its time, and the last one, at 0.3, ends the battle. The wait of 1 below
  // covers them all.
  board->StartReplay(std::string(R"({"code": 0,
    "init": {"towns": [{"side": "player", "hp": 500}, {"side": "oppo", "hp": 500}],
             "roads": [{"distance": 100, "avatars": [
               {"avatar": 604, "side": "player", "hp": 100},
               {"avatar": 601, "side": "oppo", "hp": 100, "currentX": 100}]}]},
    "cmds": [{"time": 0, "type": "dead", "side": "player", "avatar": 604},
             {"time": 0.1, "type": "damage", "side": "oppo", "avatar": 601, "value": 12.5},
             {"time": 0.3, "type": "result", "side": "player"}]})"),
                     nullptr);
  Driver::wait(1);
  EXPECT_TRUE(board->goResultUI->active());
  int seen = 0;
  for (const auto* const card : board->node().allBelow<MimicAvatarCard>(true)) {
    // Cards without a hero are on the board as well and have nothing to check.
    if (card->avatar == 0) continue;
    // The count proves that the loop met both heroes; with no cards at all it would pass
    // unnoticed.
    ++seen;
    EXPECT_TRUE(card->node().active());  // the first command is never played
    // The damage of 12.5 leaves 87.5 of 100, which the bar shows rounded as 0.88. The other hero
    // is never hit and keeps a full bar.
    EXPECT_FLOAT_EQ(card->hpBar->value(), card->avatar == HID_Centurion ? 0.88f : 1.0f);
  }
  EXPECT_EQ(seen, 2);
}

TEST(MimicWar, AnOpponentIsFoundAndFought) {
  const RunningBackend backend;
  const RunningGame game(backend, Files::data() + "/fought");
  game.name("Cato");
  Driver::click("Games");
  Driver::wait(1);
  Driver::click("MimicWar");
  Driver::waitFor("Search");
  Driver::wait(1);
  // The reference is used again after the battle, so the settings screen has to outlive it.
  MimicWarSettingsUI& roads = *MimicWarManagerUI::Instance()->mSettingUI;
  // It goes through Data() at each call, so it also sees data that a reply has put in place
  // meanwhile.
  const auto left = [&] { return roads.Data()->battle_status->remain_times; };
  const int before = left();
  // This calls the drop handler directly instead of dragging the icon with the pointer.
  roads.paths[1]->OnDrop(&roads.FindHeroIcon(HID_Mercenary)->node());
  Driver::click("Search");
  Driver::waitFor("Enter");
  Driver::click("Enter");
  Driver::waitFor("March!");
  Driver::click("March!");
  Driver::waitFor("Watch again", 100);
  Driver::click("Return");
  Driver::wait(2);
  EXPECT_EQ(left(), before - 1);
}
