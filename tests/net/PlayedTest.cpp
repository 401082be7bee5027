// The session of a whole game that is played against the server program: its start, the uploads of
// the player's state, and how it ends and begins anew.
#include <gtest/gtest.h>

#include <thread>

#include "api/base/PurchaseAccelerateEvent.h"
#include "base/resources/ResourceCollector.h"
#include "base/scene/BuildSceneManager.h"
#include "engine/store/Json.h"
#include "game/AtHand.h"
#include "game/objects/QELObjectID.h"
#include "game/player/Purse.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "net/link/SocketMessageCenter.h"
#include "net/requests/AskBackend.h"
#include "net/requests/ZVSnsEvent.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "tests/boot/PlayedGame.h"
#include "ui/dialogs/DialogUI.h"
#include "ui/dialogs/ProcessingMask.h"

namespace {

// The server has two payments and a gold mine for each new player.
struct Played : PlayedGame {
  void SetUp() override {
    // The log is static and is not emptied here, so it gathers the messages of all tests that run
    // in this process.
    Log::entries() += {Owner::always(), [](const LogEntry& entry) { log += entry.message; }};
    *ZVSnsEvent::sOnSentTrigger +=
        {Owner::always(), [](const auto& sent) { sessionKey = sent->get("u").text(); }};
    data.change("new_player.json", R"("role": {)",
                R"("payments": [{"gem": 600}, {"gem": 40}], "role": {)");
    // This second change builds on the file as the first one left it, so that the payments and the
    // 100 points are both in it.
    const std::string made = *Files::read(data.folder + "/new_player.json");
    data.write("new_player.json", text::replace(made, R"("w_honor": 0)", R"("w_honor": 100)"));
    data.change("new_player.txt", "....R::", "m...R::");
    data.change("computers.json", R"("product_gold": 600)", R"("product_gold": 400)");
    // All data has to be in place before the server starts.
    serve();
    start();
    ASSERT_TRUE(reaches("2dtest"));
    NewPlayer::begin("Bob");
    ASSERT_TRUE(FrameLoop::runUntil([] { return session().IsLoadDataComplete; }));
    // The payments may arrive after the rest has loaded. This wait just gives them time; the
    // assertion below decides.
    FrameLoop::runUntil([] { return player().GetGem() == 500 + paid; }, 10);
    ASSERT_EQ(player().GetGem(), 500 + paid) << "what was paid for meanwhile";
  }

  // The sum of the two payments above, 600 + 40. It has to change together with them.
  static constexpr int paid = 640;
  static SnsGameManager& session() { return *SnsGameManager::instance(); }
  // As the server has stored it.
  static Value stored(const std::string& variable, const std::string& id = player().GUID) {
    // This reads the server's own file, so it shows what has arrived there and not what the game
    // believes.
    const Value file = json::read(*Files::read(Files::data() + "/backend/players/" + id + ".json"));
    return file.map()->get("role").map()->get(variable);
  }

  static inline std::string log, sessionKey;
};

// Nothing asks for an upload here: the loop merely lets the send interval pass, and the timer of
// the session has to do the rest.
TEST_F(Played, ChangesReachTheServerWithinSeconds) {
  EXPECT_EQ(stored("nickname"), Value("Bob"));
  const int gold = player().GetGold();
  player().AddGold(-100);
  for (float gone = 0; gone <= session().BuildSendInterval; gone += 0.25f) FrameLoop::frame(0.25);
  EXPECT_TRUE(FrameLoop::runUntil([&] { return stored("gold").as<int>() == gold - 100; }, 10));
  // Without a key that was really seen, the search in the log would prove nothing.
  ASSERT_FALSE(sessionKey.empty());
  EXPECT_EQ(log.find(sessionKey), std::string::npos);
}

// The server can only answer with gold + 150 if it has heard of the 100 before it adds the 50. So
// the unsent change has to reach it no later than the request.
TEST_F(Played, WhatWasJustEarnedCountsInTheNextAnswer) {
  const int gold = player().GetGold();
  player().AddGold(100);
  const auto request = std::make_shared<ExchangeResEvent>();
  request->SetData(RESOURCE_Gold, 50);
  // No amount of gold is negative, so -1 means that no answer has come yet.
  int told = -1;
  askBackend(Owner::always(), request,
             [&](const auto& agreed) { told = agreed->Data()->res.gold; });
  FrameLoop::runUntil([&] { return told >= 0; }, 10);
  EXPECT_EQ(told, gold + 150);
}

// Whenever the game is killed, the server has all of what the player did at once, or nothing.
TEST_F(Played, WhatBelongsTogetherIsStoredTogether) {
  auto* const mine = dynamic_cast<ResourceCollector*>(
      QELCamera::instance()->buildSceneManager()->GetBuilding(BID_GoldMine).front().get());
  // The mine needs time to produce something, or there would be nothing to collect.
  ASSERT_TRUE(FrameLoop::runUntil([&] { return mine->curCapacity() > 0; }, 250));
  // Changes from the start are uploaded first. Otherwise they would mix with those of the
  // collection in the comparison.
  FrameLoop::run(session().BuildSendInterval + 1);
  // Three places that one collection changes: the gold, the achievements and the time at which the
  // mine was emptied. They are compared as text, so their types do not matter.
  const auto parts = [&] {
    const Value file =
        json::read(*Files::read(Files::data() + "/backend/players/" + player().GUID + ".json"));
    const Value building = file.map()->get("buildings").map()->get(std::to_string(mine->uID));
    return std::vector<std::string>{json::write(file.map()->get("role").map()->get("gold")),
                                    json::write(file.map()->get("achievements")),
                                    json::write(building.map()->get("last_clear_time"))};
  };
  const std::vector<std::string> before = parts();
  int changed = 0;
  const auto look = [&] {  // no upload is on its way
    const std::vector<std::string> now = parts();
    // The count starts anew at each look, so after the last one it tells how much has changed in
    // the end.
    changed = 0;
    for (std::size_t i = 0; i < now.size(); ++i) changed += now[i] != before[i];
    EXPECT_TRUE(changed == 0 || changed == std::ssize(now))
        << fmt::format("{}", fmt::join(now, "\n"));
  };
  // The look comes right before a request leaves, when the file shows what the earlier ones have
  // stored. A collection split over two requests would be caught between them.
  const Delegate<void(const std::shared_ptr<JsonMap>&)> sending{Owner::always(),
                                                                [&](const auto&) { look(); }};
  *ZVSnsEvent::sBeforeSentTrigger += sending;
  mine->Collect();
  FrameLoop::run(2 * session().BuildSendInterval);
  *ZVSnsEvent::sBeforeSentTrigger -= sending;
  look();
  // All three parts have changed. Without this, a game that never uploads would pass too, as 0
  // changes are allowed above.
  EXPECT_EQ(changed, 3);
}

// On a slow link the player has left home before all of it is there.
TEST_F(Played, WhatTheStartFetchesWaitsUntilHeIsHomeAgain) {
  // The reference stays on the manager's list, while the next line empties that list and keeps its
  // former length.
  const auto& mails = PlayerManager::instance()->mails;
  const std::size_t before = std::exchange(PlayerManager::instance()->mails, {}).size();
  // The flag is taken back by hand so that the loading can be repeated in a running game.
  session().IsLoadDataComplete = false;
  session().GetNewsByLang();  // the first of several requests
  // He visits himself, which is enough to leave home.
  QuvGameManager::instance()->BuildToFriend(player().GUID);
  FrameLoop::run(3);
  // Three seconds away from home must not complete the loading, or the wait below would prove
  // nothing.
  EXPECT_FALSE(session().IsLoadDataComplete);
  QuvGameManager::instance()->FriendToBuild();
  EXPECT_TRUE(FrameLoop::runUntil([] { return session().IsLoadDataComplete; }, 30));
  EXPECT_GE(mails.size(), before) << "a gift for what was paid may have come, too";
}

TEST_F(Played, WhatAnEarlierSessionAskedIsAnsweredToNobody) {
  int heard = 0;
  const auto exchange = [&] {
    const auto request = std::make_shared<ExchangeResEvent>();
    request->SetData(RESOURCE_Gold, 50);
    return askBackend(Owner::always(), request, [&](const auto&) { ++heard; });
  };
  // The answer is held back for a second, so the reset below falls between the question and its
  // answer.
  server->misbehave("late seconds 1 times 2");
  ASSERT_TRUE(exchange());
  // This gives the request time to leave before the session ends.
  FrameLoop::run(0.2);
  SnsGlobal::instance()->GameReset(true);
  ASSERT_TRUE(reaches("Login"));
  ASSERT_TRUE(reaches("2dtest"));
  EXPECT_EQ(heard, 0);
  // While a request is open, the same one is turned down and askBackend returns false. So true
  // shows that the old one no longer counts as open.
  EXPECT_TRUE(exchange());  // nothing holds it up
  // One answer is heard, that of the new session.
  EXPECT_TRUE(FrameLoop::runUntil([&] { return heard == 1; }, 30));
}

TEST_F(Played, WhatWasPaidBeforeARestartIsPaidOnce) {
  using Where = StatisticsLog::USE_RESOURCE_WHERE_LIST;
  // 20 of the 100 points are spent. Paid twice, they would leave 60 instead of the 80 expected
  // below.
  Purse::pay({RESOURCE_WarPoints, 20}, {.action = Where::BuyBuilding, .building = BID_Arch});
  player().AddGold(-1);
  SnsGlobal::instance()->GameReset(true);
  ASSERT_TRUE(reaches("Login"));
  ASSERT_TRUE(reaches("2dtest"));
  ASSERT_TRUE(FrameLoop::runUntil([] { return session().IsLoadDataComplete; }, 30));
  // The gold is read after the loading, since the new session starts from what the server holds.
  const int gold = player().GetGold();
  player().AddGold(-1);
  session().BindAllSendData();
  // This upload comes from the new session. Once its gold is stored, the points can be checked for
  // a second payment.
  EXPECT_TRUE(FrameLoop::runUntil([&] { return stored("gold") == Value(gold - 1); }, 10));
  EXPECT_EQ(stored("w_honor"), Value(80));
}

TEST_F(Played, WhatWasDoneBeforeARestartIsKeptAlsoWhenTheGameEndsThen) {
  // The id is kept because the player of the new session need not be loaded when the file is read.
  const std::string id = player().GUID;
  const int gold = player().GetGold();
  // The first upload is answered late, so the second still waits behind it when the reset comes.
  server->misbehave("late seconds 1 times 1");
  for (int i = 0; i < 2; ++i) {
    player().AddGold(-100);
    session().BindAllSendData();
    FrameLoop::frame(0.03);
  }
  SnsGlobal::instance()->GameReset(true);
  ASSERT_TRUE(reaches("Login"));
  // The game ends at the login, before a new session has loaded, and both amounts of 100 must be
  // stored by then.
  App::end();
  EXPECT_EQ(stored("gold", id), Value(gold - 200));
}

TEST_F(Played, WhoMayNotGoOnIsNotOfferedAnotherLogin) {
  const int gold = player().GetGold();
  player().AddGold(-100);
  SnsGlobal::instance()->AntiAddiction("Enough for today");
  // What was done before the lock still reaches the server.
  EXPECT_TRUE(FrameLoop::runUntil([&] { return stored("gold") == Value(gold - 100); }, 10));
  player().AddGold(-100);
  for (int i = 0; i < 2; ++i) {
    FrameLoop::run(session().BuildSendInterval);
    // This pause is real time, in which the server program can answer. An answer to a further
    // upload must not replace the message.
    std::this_thread::sleep_for(std::chrono::milliseconds(50));
  }
  EXPECT_EQ(SnsGlobal::instance()->dialogUI->m_Message->text(), "Enough for today");
}

// Else the way would be closed for him, behind clouds.
TEST_F(Played, WhoSendsTroopsWaitsForTheAnswer) {
  session().SendSoldier("nobody", AID_Footman, "1");
  // The mask has to be there at once, in the same frame as the request.
  EXPECT_TRUE(ProcessingMask::IsActive());
  EXPECT_TRUE(FrameLoop::runUntil([] { return !ProcessingMask::IsActive(); }, 30));
  EXPECT_FALSE(session().isLock);
}

// The player may go on while the backend answers; its answer does not know of that.
TEST_F(Played, WhatIsCollectedWhileAnAnswerComesStays) {
  // Traced from a gold of 1000: the player earns 100 and spends 30, the server adds 50, and all
  // have to add up to 1120. Taking the answer's number as it stands would lose what happened
  // meanwhile.
  const int gold = player().GetGold(), gems = player().GetGem();
  const auto request = std::make_shared<ExchangeResEvent>();
  request->SetData(RESOURCE_Gold, 50);
  bool told = false;
  askInBackground(Owner::always(), request, [&](const auto& agreed) {
    player().SyncServerData(agreed->Data()->res);
    told = true;
  });
  player().AddGold(100);
  // The upload carries the 100 but not the 30, so the two changes reach the server at different
  // times.
  session().BindAllSendData();  // it knows nothing of the 50
  player().AddGold(-30);
  EXPECT_TRUE(FrameLoop::runUntil([&] { return told; }, 10));
  EXPECT_EQ(player().GetGold(), gold + 120);
  // The exchange is paid in gems.
  EXPECT_LT(player().GetGem(), gems);
  // Two more uploads bring the rest to the server, so that it ends at the same sum as the game.
  for (int i = 0; i < 2; ++i) {
    session().BindAllSendData();
    FrameLoop::run(1);
  }
  EXPECT_EQ(stored("gold").as<int>(), gold + 120);
  // Nothing is open any more, so the server's number is taken as it is, without adding the earlier
  // changes once more.
  player().SyncServerData({.gold = gold + 70});
  EXPECT_EQ(player().GetGold(), gold + 70) << "all is known";
}

TEST_F(Played, AnAttackFindsAnOpponentAndLeadsHomeAgain) {
  const auto unlocked = [] { return FrameLoop::runUntil([] { return !session().isLock; }, 20); };
  player().SetTownCenterLevel(2);
  player().AddGold(-100);  // the price of the search
  session().battleType = SnsGameManager::BattleType::NormalBattle;
  // The names are noted in the order in which the requests leave.
  std::vector<std::string> sent;
  *ZVSnsEvent::sBeforeSentTrigger += {Owner::always(), [&](const auto& request) {
                                        sent.push_back(request->get("api_name").text());
                                      }};
  session().ChangeGameMode(MODE_Battle);
  EXPECT_TRUE(session().isLock);
  EXPECT_TRUE(unlocked());
  // The handler has no owner that ends, and it writes into a local list. It has to go before the
  // test returns.
  ZVSnsEvent::sBeforeSentTrigger->clear();
  const auto search = std::ranges::find(sent, "battle.searchOpponentV2");
  ASSERT_LT(search + 1, sent.end());
  // Each member of a batch is announced by its own name and the batch follows, so the batch must
  // come right after the search.
  EXPECT_EQ(search[1], "batch.sendAllMessages") << "it travels with its price";
  const auto& opponent = PlayerManager::instance()->Opponent;
  EXPECT_EQ(opponent->GetNickName(), "Lucius");
  EXPECT_EQ(std::pair(opponent->productGold, opponent->productOil), std::pair(640, 960));
  session().ChangeGameMode(MODE_Build);
  EXPECT_TRUE(unlocked());
  EXPECT_EQ(session().ToMode(), MODE_Build);
  EXPECT_FALSE(*SnsGlobal::isInResetMode);
}

TEST_F(Played, AnIdleGameAsksAndStartsAgain) {
  DialogUI& dialog = *SnsGlobal::instance()->dialogUI;
  // A dialog is already open when the idle game wants to ask, so its text must be kept and the new
  // one added below.
  dialog.InitSimple("Shall the walls be sold?");
  // A single long frame stands for five minutes without input.
  FrameLoop::frame(301);
  EXPECT_TRUE(FrameLoop::runUntil([] { return *SnsGlobal::isInResetMode; }, 10))
      << "once the server has heard of everything";
  EXPECT_TRUE(dialog.m_Message->text().starts_with("Shall the walls be sold?\n"));
  const int error = SocketMessageCenter::SSO_ERROR;
  // A second reason arrives while the game is already about to reset, and must not open another
  // question.
  SnsGlobal::instance()->MessageNeedReset(error, error);  // one end is told of, not two
  Driver::waitFor("Yes");
  Driver::click("Yes");
  ASSERT_TRUE(reaches("Login"));
  ASSERT_TRUE(reaches("2dtest"));
  // Both flags have to be down again, or the next reset would be held back.
  EXPECT_FALSE(*SnsGlobal::isInResetMode || *SnsGlobal::isLockReset);
  EXPECT_EQ(player().GetNickName(), "Bob");
}

TEST_F(Played, ARestartOfTheServerIsNoSecondLogin) {
  // The new server takes the same port, as the running game keeps the address.
  const int port = server->port();
  server->end();
  serve({}, port);
  // Each round makes a change and uploads it, so the game meets the new server, which does not
  // know its session.
  for (int i = 0; i < 200 && !*SnsGlobal::isInResetMode; ++i) {
    player().AddGold(-1);
    session().BindAllSendData();
    FrameLoop::run(1);
  }
  const std::string told = SnsGlobal::instance()->dialogUI->m_Message->text();
  EXPECT_NE(told.find("The connection was lost"), std::string::npos) << told;
}

TEST_F(Played, OutlivesTheServer) {
  const int gold = player().GetGold();
  player().AddGold(-100);
  session().BindAllSendData();
  ASSERT_TRUE(FrameLoop::runUntil([&] { return stored("gold").as<int>() == gold - 100; }));
  const int port = server->port();
  // The kill leaves the server no chance to finish or store anything.
  server->end(SIGKILL);
  player().AddGold(-100);
  session().BindAllSendData();
  // The long frames let the timeouts of all retries pass quickly.
  for (int i = 0; i < 100 && !*SnsGlobal::isInResetMode; ++i) FrameLoop::frame(1);
  const std::string told = SnsGlobal::instance()->dialogUI->m_Message->text();
  EXPECT_NE(told.find("does not answer"), std::string::npos) << told;
  Driver::waitFor("OK");
  serve({}, port);
  Driver::click("OK");
  ASSERT_TRUE(reaches("Login"));
  ASSERT_TRUE(reaches("2dtest"));
  // The first 100 were stored before the kill and stay spent. The second never arrived, so after
  // the restart he has them again.
  EXPECT_EQ(player().GetGold(), gold - 100);
}

}  // namespace
