// Mails, goals and alliances of a player, who finds all of it again after the next login.
#include <gtest/gtest.h>

#include "alliance/guild/EmpireDataCache.h"
#include "alliance/guild/GuildDetailData.h"
#include "alliance/guild/GuildInfoData.h"
#include "alliance/guild/GuildManager.h"
#include "alliance/window/EmpireAndRankUI.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QuvGameManager.h"
#include "net/requests/ZVSnsManager.h"
#include "net/session/SnsGlobal.h"
#include "tests/api/RunningGame.h"
#include "ui/dialogs/PopupTips.h"

// Waits a second after opening, so that the tabs are there before a test clicks in them.
static void open(EmpireAndRankUI::TabGroup tabs) {
  QuvGameManager::instance()->empireAndRankUI->Init(tabs);
  Driver::wait(1);
}

static void close() {
  Driver::click("X");
  Driver::wait(1);
}

// One page object is filled and cached twice under different ids. A cache that kept the page
// itself instead of its values would give back Livia and 9000 for the first id.
TEST(Alliance, KeepsItsMembersAndItsPriceApartFromOthers) {
  GuildDetailData page;  // all alliances share it
  const auto read = [&page](const char* id, const char* member, int price) {
    page.GuildID = id;
    page.upgradeCost = price;
    page.guildMemberDetail = {std::make_shared<GuildMemberDetailData>()};
    page.guildMemberDetail[0]->NickName = member;
    EmpireDataCache::CacheData(page);
  };
  read("aventine", "Maximus", 500);
  read("caelian", "Livia", 9000);
  ASSERT_TRUE(EmpireDataCache::GetDetail("aventine", page));
  EXPECT_EQ(page.GuildID, "aventine");
  EXPECT_EQ(page.upgradeCost, 500);
  EXPECT_EQ(page.guildMemberDetail[0]->NickName, "Maximus");
}

TEST(Alliance, IsAskedOneThingAtATimeAndGoesOnAfterRefusals) {
  const RunningBackend backend;
  const RunningGame game(backend, Files::data() + "/asked");
  game.name("Cato");
  std::string lists;
  // Notes the range and type of each ranking request that is really sent, so that a request turned
  // down beforehand leaves no trace in lists.
  const auto read = [&](const std::shared_ptr<JsonMap>& sent) {
    if (sent->get("api_name").text() != "leaderboard.getList") return;
    for (const char* const name : {"start", "end", "type"}) lists += sent->get(name).text() + " ";
  };
  *ZVSnsEvent::sOnSentTrigger += {Owner::always(), read};
  GuildManager& alliance = *GuildManager::instance();
  EXPECT_TRUE(alliance.GetGuildList());
  // Refused because the request for the alliances is still open.
  EXPECT_FALSE(alliance.GetPlayerList());
  Driver::wait(1);
  // One triple means one request: the list of players was never sent.
  EXPECT_EQ(lists, "0 20 2 ");

  // True only says that the request was taken; the refusal by the server arrives later as a tip.
  EXPECT_TRUE(alliance.KickMember("nobody"));
  Driver::wait(1);
  const std::string tips = SnsGlobal::instance()->popupTips->get<Label>()->text();
  EXPECT_NE(tips.find("The server has refused this"), std::string::npos) << tips;

  // Without an answer the kick stays open, so leaving is refused until clearing the queue frees
  // the manager for the next request.
  backend.misbehave("silent");
  EXPECT_TRUE(alliance.KickMember("nobody"));
  EXPECT_FALSE(alliance.LeaveGuild());
  ZVSnsManager::Instance()->clearQueue();  // as when the session ends
  EXPECT_TRUE(alliance.LeaveGuild());
  // The event is static and its handler refers to locals of this test, so it must be gone before
  // they are.
  ZVSnsEvent::sOnSentTrigger->clear();
}

TEST(Alliance, IsJoinedLikeMailsAndGoalsAreTaken) {
  using Tabs = EmpireAndRankUI::TabGroup;
  // Outlives both games, and the folder is the same for both, so that the second login finds what
  // the first one left.
  const RunningBackend backend;
  const std::string folder = Files::data() + "/alliance";
  int gems = 0;
  {
    const RunningGame game(backend, folder);
    game.name("Cato");
    gems = game.player().GetGem();

    open(Tabs::Mail);
    Driver::click("Mail");
    Driver::wait(2);
    Driver::click("Accept");
    Driver::wait(1);
    EXPECT_FALSE(Driver::sees("Accept"));
    EXPECT_EQ(game.player().GetGem(), gems + 20);
    close();

    for (const char* const next : {"Shop", "Resources", "BID_GoldMine", "Confirm"}) {
      Driver::click(next);
      Driver::wait(1);
    }
    Driver::wait(15);  // until the mine stands, which is the first goal
    const int food = game.player().GetFood(), gold = game.player().GetGold();
    open(Tabs::Achievement);
    Driver::click("Claim");
    Driver::wait(2);
    // The sum leaves open whether the goal pays in gold or in food.
    EXPECT_GT(game.player().GetGold() + game.player().GetFood(), gold + food);
    EXPECT_EQ(PlayerManager::instance()->curRecAchieveIndex, 1);
    close();

    Driver::click("Ranks");
    Driver::click("Players");  // while the alliances are still being asked for
    Driver::wait(2);
    Driver::click("Maximus");  // the best one
    Driver::wait(0.5f);
    Driver::click("m_BtnView");
    Driver::wait(2);
    EXPECT_TRUE(Driver::sees("Titus"));  // another member
    close();

    GuildManager::instance()->JoinGuild("aventine");
    Driver::wait(1);
    EXPECT_EQ(game.player().GuildInfo->GuildName, "Sons of Mars");
    // Read again because the steps since the mail may have changed it; the next login must show
    // exactly this number.
    gems = game.player().GetGem();
  }
  const RunningGame game(backend, folder);
  EXPECT_EQ(game.player().GetGem(), gems);
  // The accepted mail must not come back.
  EXPECT_TRUE(PlayerManager::instance()->mails.empty());
  EXPECT_EQ(PlayerManager::instance()->curRecAchieveIndex, 1);
  EXPECT_EQ(game.player().GuildInfo->GuildID, "aventine");
  open(Tabs::Joined);
  EXPECT_TRUE(Driver::sees("Cato"));
  EXPECT_TRUE(Driver::sees("Maximus"));
  Driver::click("EmpireChallenge3");
  Driver::wait(0.5f);
  EXPECT_TRUE(Driver::sees("Requires Town Center level 10"));  // the last one
  Driver::click("MyEmpire2");
  Driver::wait(1);
  Driver::click("m_JoinButtonRoot");  // leaves
  Driver::click("OK");
  Driver::wait(1);
  EXPECT_EQ(game.player().GuildInfo->GuildID, "");

  open(Tabs::NoEmpire);
  const auto& banner = QuvGameManager::instance()->empireAndRankUI->m_CreateEmpireSelectedBanner;
  // Opens the choice of banners twice: ES3 is picked the first time, and the second time is left
  // by the return button without a pick.
  for (const char* const next : {"CreateEmpire3", "Banner", "ES3", "Banner", "m_ReturnButton"}) {
    Driver::click(next);
    Driver::wait(0.5f);
  }
  EXPECT_EQ(banner->picture(), "ES3") << "whoever chooses no other keeps it";
}
