// Both wars of alliances as a player fights them, against the server.
#include <gtest/gtest.h>

#include "alliance/older_war/EWarEvent.h"
#include "alliance/older_war/EmpireWarUI.h"
#include "alliance/war/EWarDataManager.h"
#include "alliance/war/UnionWarData.h"
#include "alliance/war_results/BattleResultDetailData.h"
#include "alliance/window/EmpireAndRankUI.h"
#include "engine/widgets/Label.h"
#include "game/scenes/QuvGameManager.h"
#include "net/session/SnsGlobal.h"
#include "tests/api/Attack.h"
#include "tests/api/RunningGame.h"
#include "tests/backend/SampleData.h"
#include "ui/dialogs/PopupTips.h"

namespace {

// Walks one war through sign-up, battle and rewards by rewriting its start time while the server
// runs, so nobody waits for the real hours to pass. Each click opens the window that the next step
// needs, which is why the order matters.
TEST(PlayedWar, LeadsFromTheSignUpToTheRewards) {
  const SampleData data;
  data.letPlayersLeadAnAlliance();
  // Counts back from the real clock, not from the fixed time that RunningGame gives the game's own
  // clock. With 1000 the war began 1000 seconds ago.
  const auto begin = [&](int secondsAgo) {
    data.change("wars.json", R"("begin": 0)",
                fmt::format(R"("begin": {})", std::time(nullptr) - secondsAgo));
  };
  begin(0);
  const RunningBackend backend(0, "--game " + data.folder);
  const RunningGame game(backend, Files::data() + "/player");
  game.name("Julia");
  Driver::click("War");
  Driver::waitFor("Sign up");
  Driver::click("Sign up");
  Driver::wait(1);

  begin(1000);  // the battle has begun
  Driver::click("War");
  Driver::waitFor("The enemy");
  Driver::click("The enemy");
  Driver::waitFor("btnBattle");
  Driver::click("btnBattle");
  // Ends with the click on "Return home", so the next wait is for the war map to come back.
  attackWithTitans();
  Driver::waitFor("Our side", 20);
  Driver::click("EWarBattleMap(Clone)/Corner/Close");
  Driver::wait(1);

  begin(2950);  // it is over
  Driver::click("War");
  Driver::waitFor("Continue");
  Driver::wait(1);
  // Read while the result still stands on the screen, before "Continue" leaves it.
  const auto& result = *EWar::EWarDataManager::Instance()->FreeData();
  EXPECT_EQ(result.result_summary.is_win, 1);
  EXPECT_GT(result.all_reward.gold, 0);
  Driver::click("Continue");
  Driver::wait(1);
  Driver::click("Mail");
  Driver::wait(1);
  Driver::click("Inbox2");
  // The mail shows that the server has booked the reward, not just that the window displayed it.
  Driver::waitFor("What you won in the war against The Gauls.");

  // Its badge holds a present, also for those who do not watch the strip stop.
  Driver::click("EmpireAndRankUI/Close");
  Driver::wait(1);
  QuvGameManager::instance()->empireAndRankUI->InitOwn();
  Driver::wait(1);
  Driver::click("MyEmpire2");
  Driver::waitFor("Badges");
  Driver::click("Badges");
  Driver::waitFor("Take");
  Driver::click("Take");
  Driver::wait(2);
  Driver::click("EWarUIGetRewards(Clone)/Close");
  Driver::wait(1);
  // The first "Take" opened the rewards window. A second one must not open it again, or the
  // present could be had twice.
  Driver::click("Take");
  Driver::wait(1);
  EXPECT_FALSE(Driver::sees("EWarUIGetRewards(Clone)/Close")) << "it is taken";
  Driver::click("EmpireAndRankUI/Close");
  Driver::wait(1);
  Driver::click("Mail");
  Driver::waitFor("The present of a war badge.");
}

// They move by steps: the side that leads has the longer one.
void checkStarBars() {
  // Works on the data and the window of the running game, so the war window must have been opened
  // before.
  EWarEvent::Data& war = *EWarEvent::Data::sInstance();
  EmpireWarUI& window = *EmpireWarUI::sInstance();
  constexpr float stepWidth = 55;
  // Pairs of lead and expected steps. A lead of -51 gives -3 steps, so x is 55 * -3 = -165, and a
  // lead of 60 gives one step, so 55. The last row leaves both sides even for whatever follows.
  const std::pair<int, int> steps[] = {{-51, -3}, {-21, -2}, {-1, -1}, {60, 1}, {0, 0}};
  for (const auto& [lead, step] : steps) {
    war.mOurStar = war.mTheirStar + lead;
    window.FillPageStatistic();
    EXPECT_EQ(window.m_StatisticsParams.m_VSBlock->localPosition().x, stepWidth * float(step));
  }
}

TEST(PlayedWar, OfTheOlderKindIsDeclared) {
  const SampleData data;
  data.letPlayersLeadAnAlliance();
  const auto begin = [&](int secondsAgo) {
    // The sign is turned: 0 leaves no time to prepare, and a whole war of 4 * 86400 seconds gives
    // -345600, a start four days back.
    data.change("older_war.json", R"("prepare": 60)", fmt::format(R"("prepare": {})", -secondsAgo));
  };
  constexpr int wholeWar = 4 * 86400;
  begin(0);
  const RunningBackend backend(0, "--game " + data.folder);
  const RunningGame game(backend, Files::data() + "/player");
  game.name("Julia");
  Driver::click("Attack");
  Driver::wait(1);
  Driver::click("EmpireWar");
  Driver::waitFor("Declare war");
  Driver::click("Declare war");
  Driver::waitFor("m_BtnAttack");

  // The open window still has the old price, so the payment meets a server that asks for another
  // one and has to refuse it.
  data.change("older_war.json", R"("self": 20)", R"("self": 99999)");
  Driver::click("m_BtnBuyAttackChance");
  Driver::click("btnPay");
  Driver::wait(1);
  const std::string tips = SnsGlobal::instance()->popupTips->get<Label>()->text();
  EXPECT_NE(tips.find("the price has changed"), std::string::npos) << tips;
  EXPECT_TRUE(Driver::sees("m_BtnAttack")) << "the window is still there";
  Driver::click("m_BtnShowInfo");
  Driver::wait(0.5f);
  // This reference is used again after the window was closed and reopened, so it relies on the
  // window living on in between.
  const auto& members = EmpireWarUI::sInstance()->m_StatisticsParams.m_RootMemberList;
  EXPECT_FALSE(members->activeInScene()) << "the rules are there instead";
  Driver::click("EmpireWarUI/Close");
  Driver::wait(1);
  begin(0);
  Driver::click("Attack");
  Driver::wait(1);
  Driver::click("EmpireWar");
  Driver::waitFor("m_BtnAttack");
  EXPECT_TRUE(members->activeInScene());
  // Must come before the attack, because it overwrites our stars, which are checked afterwards.
  checkStarBars();
  Driver::click("m_BtnAttack");
  attackWithTitans();
  Driver::waitFor("Shop", 20);
  Driver::click("Attack");
  Driver::wait(2);
  EXPECT_GT(EWarEvent::Data::sInstance()->mOurStar, 0);

  begin(wholeWar);  // the menu does not know that yet
  // The click comes from a menu that still believes in the war, and must end at the offer to
  // declare a new one.
  Driver::click("EmpireWar");
  Driver::waitFor("Declare war");
}

}  // namespace
