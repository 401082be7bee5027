// The addresses that the statistics server sees.
#include <gtest/gtest.h>

#include "boot/start/GameDataLoader.h"
#include "boot/start/ServerConfig.h"
#include "engine/object/Node.h"
#include "engine/time/FrameLoop.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/StatisticsLog.h"
#include "game/player/StatisticsLogConfig.h"
#include "game/scenes/QELCamera.h"
#include "net/requests/AssetsHelper.h"
#include "tests/engine/web/Peer.h"
#include "tutorial/TutRoot.h"

namespace {

// A local peer takes the place of the statistics server and keeps the request lines. The player's
// values set here reappear in common, so the two have to be changed together.
struct Statistics : testing::Test {
  void SetUp() override {
    config = GameDataLoader::Load<StatisticsLogConfig>("StatisticsLogConfig");
    ASSERT_TRUE(config);
    config->ServerUrl = server.address("/log");
    player = Node::create("players")->add<PlayerManager>()->Player;
    // The space shows that values are encoded: it arrives as u=g+1.
    player->GUID = "g 1";
    player->SITE_ID = 20;
    player->SERVER_ID = 3;
    player->InitGem(55);
    player->InitGold(700);
    App::info().platform = Platform::Android;
    if (ServerConfig* running = AssetsHelper::Instance()->SvConfig())
      running->socketCf.socketIp = "";
  }
  // What has been sent since the last call, without the pairs that all have in common.
  std::vector<std::string> sent() {
    // This record serves as an end mark: once it has arrived, the earlier ones should be there
    // too, and the short run afterwards catches stragglers. It works only while netError. is let
    // through and carries no extra pairs.
    StatisticsLog::instance()->sLog(StatisticsLog::S_L_KEY_LIST::netError, ".");
    const auto ended = [this] {
      const std::lock_guard lock(mutex);
      return std::ranges::count(seen, "k=netError.") > 0;
    };
    EXPECT_TRUE(FrameLoop::runUntil(ended, 5));
    FrameLoop::run(0.2);
    const std::lock_guard lock(mutex);
    // Takes the records out, so that the next call begins with none.
    std::vector<std::string> records = std::exchange(seen, {});
    std::erase(records, "k=netError.");
    // Requests may arrive in another order than they were sent, so the expected lists are written
    // in sorted order.
    std::ranges::sort(records);
    return records;
  }

  static constexpr std::string_view common = "GET /log?u=g+1&si=20&se=3&cl=0&dt=Android&";
  std::mutex mutex;
  std::vector<std::string> seen;
  // Declared after mutex and seen, so it is destroyed before them and its callback does not
  // outlive what it writes to. The callback fills seen apart from the test, which is why seen is
  // touched only under the lock.
  Peer server{[this](Peer::Link& link) {
    const std::string line = readRequest(link);
    {
      const std::lock_guard lock(mutex);
      // Keeps what lies between common and " HTTP". A line that begins differently is kept whole
      // and so makes the comparison fail visibly.
      seen.push_back(line.starts_with(common)
                         ? line.substr(common.size(), line.find(" HTTP") - common.size())
                         : line);
    }
    reply(link, "200 OK", "");
  }};
  StatisticsLogConfig* config = nullptr;
  std::shared_ptr<PlayerData> player;
};

}  // namespace

TEST_F(Statistics, TellWhatGemsAndResourcesWentFor) {
  using Records = std::vector<std::string>;
  StatisticsLog& log = *StatisticsLog::instance();
  const auto spend = [&] {
    log.payDiamond(StatisticsLog::PAY_DIAMOND_WHERE_LIST::buy_bag, "a&b", 5, "2", "&resN=9");
    log.useResource(StatisticsLog::USE_RESOURCE_WHERE_LIST::UpgradeBuilding, "BID_Wall",
                    RESOURCE_Gold, 10);
    log.useResource(StatisticsLog::USE_RESOURCE_WHERE_LIST::Sell, "x", RESOURCE_Diamond, 1);
    log.netError("Here", 408, 2, "no reply");
  };
  // The & in the tag becomes %26, the extra "&resN=9" is appended as it is, and cg is the player's
  // 55 gems.
  const std::string gems = "k=payDiamond&whe=buy_bag&v=5&tag=a%26b&tagL=2&cg=55&resN=9";
  spend();
  EXPECT_EQ(sent(), Records{gems});  // the others are not allowed at first

  // useResource is now allowed but passes over server 3, which is the player's, so it stays
  // silent. The 7 in netError's other list does not hold it back.
  config->allowMod.push_back({StatisticsLog::S_L_KEY_LIST::useResource, {}, {3}});
  config->allowMod.push_back({StatisticsLog::S_L_KEY_LIST::netError, {7}, {}});
  spend();
  EXPECT_EQ(sent(), (Records{"k=netError&whe=Here&v=2&tag=408no+reply", gems}));

  // Entry 1 is the useResource one added above, behind the one that was there from the start.
  // Without its passed server it is heard.
  config->allowMod[1].passServerId.clear();
  TutRoot::sTutorialMode(true);
  // One purchase makes two records: 4 gems paid, and 90 gold used out of the player's 700.
  log.payDiamondBuyExchangeRes(StatisticsLog::PAY_D_RES_TYPE::Train, RESOURCE_Gold, 90, "t", 4);
  // Must be switched off before sent(), whose end mark would otherwise carry tt=1 and not be
  // recognised.
  TutRoot::sTutorialMode(false);
  EXPECT_EQ(sent(), (Records{"tt=1&k=payDiamond&whe=BuyExchangeRes&v=4&tag=t&cg=55&"
                             "resT=RESOURCE_Gold&resN=90&resUT=Train",
                             "tt=1&k=useResource&whe=BuyExchangeRes&resT=RESOURCE_Gold&v=90&"
                             "tag=Train&cR=700&iA=1"}));
}

TEST_F(Statistics, AreSilentForPassedSites) {
  config->passSiteId = {20};
  StatisticsLog::instance()->sLog(StatisticsLog::S_L_KEY_LIST::netError, "x");
  StatisticsLog::instance()->payDiamond(StatisticsLog::PAY_DIAMOND_WHERE_LIST::mission, "x", 1);
  // sent() cannot be used here, because its end mark would be silenced as well. A fixed wait has
  // to do.
  FrameLoop::run(0.3);
  const std::lock_guard lock(mutex);
  EXPECT_TRUE(seen.empty());
}
