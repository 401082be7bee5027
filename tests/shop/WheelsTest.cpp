// Both lottery machines: a coin brings its prize whatever happens to the answer, or it stays.
#include <gtest/gtest.h>

#include "engine/widgets/Label.h"
#include "inventory/items/ItemDataManager.h"
#include "net/requests/ZVSnsConfig.h"
#include "net/session/SnsGlobal.h"
#include "tests/api/RunningGame.h"
#include "tests/backend/SampleData.h"
#include "ui/dialogs/PopupTips.h"

namespace {

// A player with two such coins, in front of their machine.
struct Wheel : testing::TestWithParam<const char*> {
  Wheel() {
    // Puts the coins in front of the first item by replacing its beginning with the new item and
    // that same beginning. The doubled braces are single ones after fmt::format. The stack of 2 is
    // what the "x2" below clicks.
    data.change("new_player.json", R"({"item_guid": "1",)",
                fmt::format(R"({{"item_guid": "9", "item_code": "{}", "level": 0, "place": 0,
                                "position": 5, "stack": 2}}, {{"item_guid": "1",)",
                            GetParam()));
    backend.emplace(0, "--game " + data.folder);
    game.emplace(*backend, Files::data() + "/player");
    game->name("Livia");
    for (const char* const button : {"Heroes", "x2", "Use"}) {
      Driver::click(button);
      Driver::wait(1.5f);
    }
  }

  static int coins() { return ItemDataManager::Instance()->GetItemNumber(GetParam()); }
  // The mail that a new player already has does not count. The list must hold it by then, as the
  // difference has no sign and would wrap around.
  static std::size_t prizes() { return PlayerManager::instance()->mails.size() - 1; }
  static bool tells(std::string_view words) {
    return SnsGlobal::instance()->popupTips->get<Label>()->text().find(words) != std::string::npos;
  }

  const SampleData data;
  std::optional<RunningBackend> backend;
  std::optional<RunningGame> game;
};

// Three turns with two coins: the server refuses the first, the answer to the second is lost, and
// that to the third comes late. A refusal costs nothing, and each of the others costs one coin for
// one prize.
TEST_P(Wheel, TurnsAgainAfterARefusalAndWaitsForALostAnswer) {
  const auto askWithout = [](const std::shared_ptr<JsonMap>& request) {
    // An unknown item makes the server refuse the turn. Requests without an item pass unchanged.
    if (request->contains("item_guid")) (*request)["item_guid"] = "none";
  };
  *ZVSnsEvent::sOnEncodeTrigger += {Owner::always(), askWithout};
  Driver::click("Turn");
  EXPECT_TRUE(FrameLoop::runUntil([] { return tells("did not turn"); }));
  // Without this the next turns would be refused as well.
  ZVSnsEvent::sOnEncodeTrigger->clear();
  EXPECT_EQ(coins(), 2);

  // The short first timeout gives the lost answer up after half a second of the game, so that the
  // test need not wait long for the next try.
  ZVSnsConfig::Instance()->timeouts = {0.5f, 5};
  backend->misbehave("silent times 1");
  Driver::click("Turn");
  Driver::click("Rules");  // the player can go on meanwhile
  // The coin goes with the answer and not with the click.
  EXPECT_EQ(coins(), 2);
  EXPECT_TRUE(FrameLoop::runUntil([] { return prizes() == 1; }));
  EXPECT_EQ(coins(), 1);
  Driver::click("LotteryInfoView/OK");
  EXPECT_TRUE(FrameLoop::runUntil([] { return tells("mail"); }));

  // Long timeouts again, so that a late answer is not taken for a lost one.
  ZVSnsConfig::Instance()->timeouts = {30, 30};
  backend->misbehave("late seconds 1 times 1");
  Driver::click("Turn");
  Driver::click("rootDisplayGo/Close");
  // The answer is late in real time, while the game's seconds fly.
  FrameLoop::runUntil([] { return prizes() >= 2; }, 280);
  EXPECT_EQ(prizes(), 2);
  EXPECT_EQ(coins(), 0);
}

// The code of the coin becomes the name of the test, which tells in a report which machine failed.
INSTANTIATE_TEST_SUITE_P(, Wheel, testing::Values("2040001", "2040005"),
                         [](const auto& coin) { return std::string(coin.param); });

}  // namespace
