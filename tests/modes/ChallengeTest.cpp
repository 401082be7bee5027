// A player is challenged from the leaderboard: it costs gems, and its battle leads home again.
#include <gtest/gtest.h>

#include "engine/widgets/Label.h"
#include "game/scenes/QuvGameManager.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "shop/vip/VipData.h"
#include "tests/api/RunningGame.h"
#include "ui/dialogs/PopupTips.h"

namespace {

// Goes from the home screen to the first challenge in the list and accepts the question about the
// price. The pauses let each window open and fill before the next click.
void challengeFirst() {
  Driver::click("Ranks");
  Driver::wait(2);
  Driver::click("Players");
  Driver::wait(2);
  Driver::click("Challenge");
  Driver::wait(1);
  Driver::click("Yes");
}

}  // namespace

TEST(Challenge, APlayerOfTheLeaderboardIsAttackedForGems) {
  const RunningBackend backend;
  const RunningGame game(backend, Files::data() + "/challenge");
  game.name("Cato");
  const int gems = game.player().GetGem();
  challengeFirst();
  Driver::waitFor("End battle", 15);
  EXPECT_EQ(SnsGameManager::instance()->battleType, SnsGameManager::BattleType::Challenge);
  EXPECT_EQ(game.player().GetGem(), gems - 10);
  EXPECT_EQ(game.player().vip->challenge_times, 1);
  Driver::click("End battle");
  Driver::wait(2);
  // The question about ending the battle does not have to appear, so it is answered only if it is
  // there.
  if (Driver::sees("Yes")) Driver::click("Yes");
  // The shop button belongs to the home screen, so seeing it means the way back is complete.
  Driver::waitFor("Shop", 20);
}

TEST(Challenge, WithoutTheOpponentsDataThePlayerIsToldAndStaysAtHome) {
  const RunningBackend backend;
  const RunningGame game(backend, Files::data() + "/challenge");
  game.name("Cato");
  // Changes only the request for the opponent's data, and so asks for a player that the server
  // does not have. Other requests pass unchanged.
  const auto askForNobody = [](const std::shared_ptr<JsonMap>& request) {
    if (request->get("api_name").text() == "api.getBattleRoleVar") (*request)["uid"] = "900099";
  };
  *ZVSnsEvent::sOnEncodeTrigger += {Owner::always(), askForNobody};
  const int gems = game.player().GetGem();
  challengeFirst();
  const auto told = [] {
    const std::string tips = SnsGlobal::instance()->popupTips->get<Label>()->text();
    return tips.find("The server has refused this") != std::string::npos;
  };
  // Looks every quarter of a second, up to 60 times, so a tip that shows only briefly is not
  // missed.
  for (int i = 0; i < 60 && !told(); ++i) Driver::wait(0.25f);
  EXPECT_TRUE(told());
  Driver::waitFor("Shop", 10);
  EXPECT_FALSE(Driver::sees("End battle"));
  EXPECT_EQ(QuvGameManager::instance()->currentMode(), MODE_Build);
  // The balance may take a moment to return to its old value. The result is not used here, because
  // the comparison below fails with both numbers.
  FrameLoop::runUntil([&] { return game.player().GetGem() == gems; }, 5);
  EXPECT_EQ(game.player().GetGem(), gems);
  EXPECT_EQ(game.player().vip->challenge_times, 0);
  // The handler has no owner that ends it, so it is removed by hand.
  ZVSnsEvent::sOnEncodeTrigger->clear();
}
