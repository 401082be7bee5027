// The TCP link against a game server of its own, which may also behave badly. Time runs fast where
// nobody waits for an answer.
#include "net/link/SocketMessageCenter.h"

#include <gtest/gtest.h>

#include <chrono>
#include <thread>

#include "backend/GameServer.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/core/GameplayConfManager.h"
#include "core/json/RuntimeJSON.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "engine/time/FrameLoop.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "net/commands/Ccmd10000.h"
#include "net/commands/GeneralMessage.h"
#include "net/commands/Scmd10000.h"
#include "net/commands/Scmd30010.h"
#include "net/link/RefSocket.h"
#include "net/link/ZVChatProxy.h"
#include "net/requests/CommonSnsEvent.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGlobal.h"
#include "tests/backend/RunningBackend.h"
#include "tests/engine/store/Logged.h"

namespace {

// Much of what the tests know of the link comes from its debug log: debug output is switched on,
// Logged collects the lines, and the tests count them. Without debug output the waits would run
// out. Each test has a server with a port of its own, and a link that is not connected before
// open().
struct Link : testing::Test {
  Link() {
    ZVTools::ZVGdb::IsDebug(true);
    Node::create("Players")->add<PlayerManager>();
    link = Node::create("Link")->add<SocketMessageCenter>();
    ZVChatProxy::Instance()->setChatConfig(RefDefs::F_GAME_SERVER, "127.0.0.1");
    ZVChatProxy::Instance()->setChatConfig(RefDefs::F_GAME_PORT, server.port());
  }
  // This only starts the connection. The login is done when SCMD10004 appears in the log, so tests
  // wait for that before they send anything.
  void open(const std::string& player = "a1") { link->CreateRequestSocket(player, "Bob"); }
  // What the server does unasked takes real time, so that each frame leaves it a little.
  static bool happens(const std::function<bool()>& condition, double longest) {
    // Runs frames until the condition holds or the frames add up to the longest time, and tells
    // which it was. The sleep is real time for the server's threads; without it, minutes of game
    // time could pass before they get to answer.
    return FrameLoop::runUntil(
        [&] {
          std::this_thread::sleep_for(std::chrono::microseconds(300));
          return condition();
        },
        longest);
  }
  // So many lines with this part appear in the debug log.
  bool logs(std::string_view part, int times = 1, double longest = 60) {
    // Lines from earlier in the test count too. Whoever waits for a second event of the same kind
    // must ask for 2 times or clear the log first.
    return happens([&] { return log.count(part) >= times; }, longest);
  }
  // The seconds that have passed from the first heartbeat to each further one.
  std::vector<int> heartbeats() const {
    std::vector<int> times;
    double first = -1;
    for (const std::string& line : log.lines) {
      const auto place = line.find("heart beat ==>");
      double time = 0;
      // The marker is 14 characters long, and the time follows it. Lines without a marker or a
      // readable time are skipped.
      if (place == line.npos || !text::parse(line.substr(place + 14), time)) continue;
      if (first < 0) first = time;
      // Frames make the beats slightly uneven, hence the rounding: beats at 31.0, 61.02 and 91.01
      // give 0, 30, 60.
      times.push_back(num::round(time - first));
    }
    return times;
  }

  // An alliance whose only member hears himself.
  GameServer::Backend alliance() {
    // Only "a1" may log in, and the server starts from 1000 gold and 500 food, the numbers from
    // which the reports below are reckoned.
    GameServer::Backend backend{[](const std::string& player) { return player == "a1"; },
                                [](const std::string&) { return std::pair(1000, 500); }};
    // Whoever joins is given all that was said. The name of the alliance is ignored, so there is a
    // single history.
    backend.heard = [this](const std::string&) { return said; };
    backend.say = [this](const std::string& player, const std::string& line) {
      Frame told(11150);
      told.small(0).number(0).text(player).text("Bob").small(0).text(line).text(line);
      // The frame is kept before it is sent, so that the history has the same lines in the same
      // order as those who listened.
      said.push_back(told.number(0).small(0).small(0).small(0));
      server.send(said.back());
    };
    return backend;
  }

  Logged log;
  std::vector<Frame> said;
  // The backend's functions use the members above through this. Members are destroyed in reverse
  // order, so the server goes before the lines and the log that it may still touch.
  GameServer server{alliance()};
  SocketMessageCenter* link;
};

}  // namespace

TEST_F(Link, LogsInAndKeepsItsHeartbeat) {
  open();
  ASSERT_TRUE(logs("SCMD10004...Code=0"));
  // With a beat every 30 seconds, three beats in 95 seconds mean that none goes out with the login
  // itself, or there would be a fourth.
  FrameLoop::run(95);
  EXPECT_EQ(heartbeats(), (std::vector{0, 30, 60}));
  EXPECT_EQ(log.count("Socket timeout"), 0);
  // A wanted disconnect is final: no beat follows for two intervals, and the socket is given up.
  link->SetDisconnect();
  FrameLoop::run(60);
  EXPECT_EQ(heartbeats().size(), 3u);
  EXPECT_FALSE(link->GameSocket());
}

TEST_F(Link, ConnectsAgainAfterThreeHeartbeatsWithoutAnswer) {
  // The login is answered as usual and only the answers to heartbeats are missing, so the link
  // looks alive until its own count runs out.
  EXPECT_TRUE(server.misbehave("silent only 10006"));
  open();
  // The limit is 200 because the third beat comes 60 seconds after the first, which the usual 60
  // of logs() would not cover.
  ASSERT_TRUE(logs("Socket timeout....", 1, 200));
  EXPECT_EQ(heartbeats(), (std::vector{0, 30, 60}));
  server.misbehave("well");
  // A link that was lost comes back through Scmd10011 and not through the SCMD10004 of a first
  // login. The tests tell the two apart by these lines.
  EXPECT_TRUE(logs("Scmd10011Handler code =0"));
  EXPECT_TRUE(logs("SCMD10006"));
}

TEST_F(Link, LivesThroughARestartOfTheServer) {
  open();
  ASSERT_TRUE(logs("SCMD10004"));
  server.hangUp();
  EXPECT_TRUE(logs("Scmd10011Handler code =0", 1, 120));
}

TEST_F(Link, RecoversFromABadAnswer) {
  for (const char* misdeed : {"cut", "length", "length is 0", "length is 2000000000"}) {
    SCOPED_TRACE(misdeed);
    // Clearing the log makes the counts below belong to this misdeed alone.
    log.lines.clear();
    server.misbehave(misdeed);
    open();
    ASSERT_TRUE(logs("Do login"));
    FrameLoop::run(3);
    // The damaged answer must not pass for a login, even in part. Once the server behaves, the
    // link has to come back by itself, without another open().
    EXPECT_EQ(log.count("SCMD10004"), 0);
    server.misbehave("well");
    EXPECT_TRUE(logs("Scmd10011Handler code =0", 1, 120));
    // Leaves the next round without a link, and the second of frames lets the old one close.
    link->SetDisconnect();
    FrameLoop::run(1);
  }
}

TEST_F(Link, ReportsGoldAndFoodOneListAtATime) {
  open();
  ASSERT_TRUE(logs("SCMD10004"));
  SnsGlobal* reports = Node::create("Global")->add<SnsGlobal>();
  // The first report goes out at once, and the three after it wait for its answer. That is why one
  // list is sent by the end of these calls and two when both answers are in.
  reports->BuildingDeal(6, 3, RESOURCE_Gold, -400);
  reports->BattleLoot(800, 530);
  reports->ResourceCollect(7, 2, RESOURCE_Iron, 5000);
  reports->FindOpponentCost(8, -50);
  EXPECT_EQ(log.count("Send cmd list"), 1);
  ASSERT_TRUE(logs("Scmd20000:", 2));
  // The first answer is 1000 - 400 = 600 gold, with the food still at 500. In the second,
  // BattleLoot brings new totals and not gains: 800 gold less 50 for the opponent is 750, and the
  // food is 530. Iron changes neither.
  EXPECT_EQ(log.count("Scmd20000: Gold=600 , food=500"), 1);
  EXPECT_EQ(log.count("Scmd20000: Gold=750 , food=530"), 1);
  EXPECT_EQ(log.count("Send cmd list"), 2);
  // A number too large for its field makes the call throw instead of going out cut off.
  EXPECT_THROW(reports->DailyLoginReward(40'000, 1, 1), std::out_of_range);
}

// It may have lost its count with the link: what the player has then is the new one.
TEST_F(Link, AReportWithoutAnswerDoesNotHoldUpLaterOnes) {
  server.misbehave("silent only 20000");
  open();
  // These differ from the server's 1000 and 500, so the answer below shows whose count was used.
  player().InitGold(700);
  player().InitFood(300);
  ASSERT_TRUE(logs("SCMD10004"));
  SnsGlobal* reports = Node::create("Global")->add<SnsGlobal>();
  reports->ShopGot(RESOURCE_Gold, 10);
  // Gives the first report time to go out, so that the second has to wait behind it.
  FrameLoop::run(2);
  reports->ShopGot(RESOURCE_Food, 10);
  server.misbehave("well");
  server.hangUp();
  ASSERT_TRUE(logs("Scmd20000:", 1, 120));
  // One answer with exactly 700 and 300: after the new connection the link sends what the player
  // has, and the two reports of 10 are not added to it again.
  EXPECT_EQ(log.count("Scmd20000: Gold=700 , food=300"), 1);
}

TEST_F(Link, AnAllianceTalksAndNewMembersReadWhatWasSaid) {
  using protocol::s2c::Scmd11000;
  using protocol::s2c::Scmd11150;
  std::string heard;
  link->RegisterScmd(11150, {Owner::always(), [&](const std::shared_ptr<ZVMessage>& command) {
                               // The cast to a reference throws if the command is of another
                               // class, so a wrong class cannot pass as silence.
                               const auto& line = dynamic_cast<Scmd11150&>(*command);
                               heard += line.c1_player_name + ":" + line.e_message + " ";
                             }});
  link->RegisterScmd(11000, {Owner::always(), [&](const std::shared_ptr<ZVMessage>& command) {
                               const auto& joined = dynamic_cast<Scmd11000&>(*command);
                               // The answer to joining carries the history. Message and speaker
                               // are put together in brackets, so "hi" from a1 becomes "(hia1)"
                               // and cannot be mistaken for a line heard live.
                               for (const Scmd11150& line : joined.b_chat_messages)
                                 heard += "(" + line.e_message + line.c0_player_id + ") ";
                             }});
  open();
  ASSERT_TRUE(logs("SCMD10004"));
  protocol::c2s::Ccmd11000 join;
  join.a_guild_id = "wolves";
  link->SendJoinGuild(join);
  protocol::c2s::Ccmd11100 line;
  for (const char* text : {"hi", "there"}) {
    line.a_message = text;
    link->SendChatMessage(line);
  }
  EXPECT_TRUE(happens([&] { return heard == "Bob:hi Bob:there "; }, 60)) << heard;
  // The first join found no history, and so the text above has no brackets. The second brings both
  // lines in the order in which they were said.
  link->SendJoinGuild(join);
  EXPECT_TRUE(happens([&] { return heard.ends_with("(hia1) (therea1) "); }, 60)) << heard;
}

TEST_F(Link, WhatHappensWithoutALinkIsToldOnceWithTheNextOne) {
  std::string heard;
  const auto hear = [&](int id) {
    link->RegisterScmd(id, {Owner::always(), [&](const std::shared_ptr<ZVMessage>& command) {
                              using namespace protocol::s2c;
                              // One function serves both commands: the cast that does not fit
                              // gives null, and the other one supplies the text.
                              const auto* troop = dynamic_cast<const Scmd11112*>(command.get());
                              const auto* line = dynamic_cast<const Scmd30010*>(command.get());
                              heard += (troop ? troop->b_army : line->b_message) + " ";
                            }});
  };
  const auto troop = [&](const char* kind) {
    server.send(Frame(11112).text("Brutus").text(kind).number(1), "a1");
  };
  const auto connects = [&](int times) {
    // Ends the absence of the server. The times count all reconnections of the test, because the
    // log is not cleared in between.
    server.misbehave("well");
    return logs("Scmd10011Handler code =0", times, 120);
  };
  Conf::GameSettingsConfManager::Instance()->ParseServerConf(
      ZVSnsProxy::CompressString(R"([{"key": "NewChat", "val": "1"}])"));
  hear(11112);
  open();
  ASSERT_TRUE(logs("SCMD10004"));
  // While the link is down the server keeps what it sends to "a1" and delivers it in order after
  // the reconnection.
  server.misbehave("gone");
  troop("202");
  server.send(Frame(30010).small(12).text("help"), "a1");  // nobody listens to the chat yet
  troop("203");
  ASSERT_TRUE(connects(1));
  EXPECT_TRUE(happens([&] { return heard == "202 203 "; }, 60)) << heard;
  hear(30010);
  // The chat line had arrived before anyone listened. It was kept, and registering delivers it at
  // once, without a further frame.
  EXPECT_EQ(heard, "202 203 help ");

  server.misbehave("gone");
  troop("204");
  // Drops what was kept so far, so 204 never arrives while 205, sent afterwards, does. The earlier
  // commands are not repeated either.
  server.forgetFor("a1");  // a login has told it
  troop("205");
  ASSERT_TRUE(connects(2));
  EXPECT_TRUE(happens([&] { return heard == "202 203 help 205 "; }, 60)) << heard;
}

TEST_F(Link, CommandsGoToWhoeverAskedFirst) {
  std::string heard;
  const auto action = [&](const std::string& name) {
    return SocketMessageCenter::ScmdAction(
        Owner::always(), [&heard, name](const std::shared_ptr<ZVMessage>& command) {
          const auto& notice = dynamic_cast<protocol::s2c::Scmd31003&>(*command);
          heard += fmt::format("{}:{}x{} ", name, notice.b_gm_message, notice.a_last);
        });
  };
  // The first function registered for a number keeps it, and the second one is never called.
  link->RegisterScmd(31003, action("first"));
  link->RegisterScmd(31003, action("second"));
  open();
  ASSERT_TRUE(logs("SCMD10004"));
  // Sent to "a1" it arrives, to "a2" it does not, and without a name it goes to all. The unknown
  // command 9 must be skipped without harm to the one behind it. The last notice also marks the
  // end: once it is there, anything wrongly delivered would be in the text.
  server.send(Frame(31003).small(2).text("héllo"), "a1");
  server.send(Frame(31003).small(2).text("not for Bob"), "a2");
  server.send(Frame(9).text("unknown"));
  server.send(Frame(31003).small(1).text("all"));
  happens([&] { return heard.ends_with("allx1 "); }, 60);
  EXPECT_EQ(heard, "first:héllox2 first:allx1 ");
}

TEST_F(Link, TablesOfTheServerSetItUp) {
  // The table must be there before the link opens. It names only the interval, and 35 seconds then
  // hold three beats, 10 seconds apart.
  Conf::GameplayConfManager::Instance()->ParseServerConf(
      ZVSnsProxy::CompressString(R"([{"key": "jsonNetErr", "data": "{\"heartBeat\": 10}"}])"));
  std::string heard;
  link->RegisterScmd(31001, {Owner::always(), [&](const std::shared_ptr<ZVMessage>& command) {
                               using protocol::s2c::Scmd31001;
                               const auto* line = dynamic_cast<const Scmd31001*>(command.get());
                               // The command comes under the same number but in another class
                               // before NewChat is set, and then the cast gives null and the text
                               // is "plain".
                               heard += line ? line->e_name + ":" + line->j_message : "plain ";
                             }});
  open();
  ASSERT_TRUE(logs("SCMD10004"));
  FrameLoop::run(35);
  EXPECT_EQ(heartbeats(), (std::vector{0, 10, 20}));

  protocol::c2s::Ccmd30001 line;
  line.b1_message = "hello world";
  link->sendGlobalMessage(line);
  EXPECT_TRUE(happens([&] { return heard == "plain "; }, 60)) << heard;
  Conf::GameSettingsConfManager::Instance()->ParseServerConf(
      ZVSnsProxy::CompressString(R"([{"key": "NewChat", "val": "1"}])"));
  // The setting is read and the link is told of it before the line is sent again. The function
  // registered above stays in place and now receives a Scmd31001.
  link->GameDataLoaded();
  link->sendGlobalMessage(line);
  EXPECT_TRUE(happens([&] { return heard == "plain Bob:hello world"; }, 60)) << heard;
}

// The whole way of a game: the gateway tells where all is, the backend knows the player.
TEST_F(Link, LetsInWhoeverIsLoggedInAtTheBackend) {
  const RunningBackend backend;
  const auto gateway = RunningBackend::finish(WebRequest::post(backend.address(), ""));
  const JsonValue servers = VqJson::RuntimeJSON::jsonDecode(gateway->text());
  ASSERT_TRUE(servers.map()) << gateway->error();
  // These replace the address that the fixture has set, so the link now goes to the game server of
  // the backend and not to the one in the fixture.
  ZVChatProxy::Instance()->setChatConfig(RefDefs::F_GAME_SERVER, *servers.map()->find("socketIp"));
  ZVChatProxy::Instance()->setChatConfig(RefDefs::F_GAME_PORT, *servers.map()->find("socketPort"));

  open("1001");
  // Code=1 is the refusal of a player who has not logged in at the backend; the same game server
  // lets in the uid from the login below with Code=0.
  ASSERT_TRUE(logs("SCMD10004...Code=1"));
  link->SetDisconnect();
  FrameLoop::run(1);

  ZVSnsProxy::Instance()->setSnsConfig("serverUrl", backend.address("run.php"));
  const auto login = CommonSnsEvent::Send<CommonSnsEvent>("api.loginDevice");
  login->IsLogin(true);
  login->SetJsonData("device_id", "device-7");
  login->SetJsonData("server_id", 1);
  ASSERT_TRUE(happens([&] { return !login->GetString("uid").empty(); }, 20));
  open(login->GetString("uid"));
  EXPECT_TRUE(logs("SCMD10004...Code=0"));
  link->SendShopGot(std::make_shared<protocol::c2s::Ccmd20005>());
  // The empty report changes nothing, so the answer shows the amounts with which the backend
  // starts a player.
  EXPECT_TRUE(logs("Scmd20000: Gold=1000 , food=1000"));
}

// Each field that is absent keeps its default of 30, 15 or 3. Text that is empty, is no object or
// cannot be parsed gives all three defaults: the broken "5e" does not leave a timeOut of 5.
TEST(SocketMessageCenter, TheHeartbeatHasItsSettingsFromTheGameplayTable) {
  const struct {
    std::string text;
    float heartBeat, timeOut;
    int retryTimes;
  } cases[] = {{"", 30, 15, 3},
               {"[1]", 30, 15, 3},
               {R"({"heartBeat": 10})", 10, 15, 3},
               {R"({"timeOut": 5, "retryTimes": 1})", 30, 5, 1},
               {R"({"timeOut": 5e})", 30, 15, 3}};
  for (const auto& [text, heartBeat, timeOut, retryTimes] : cases) {
    SocketMessageCenter::NetErrConf conf;
    conf.jsonNetErr = text;
    EXPECT_EQ(conf.Data().heartBeat, heartBeat) << text;
    EXPECT_EQ(conf.Data().timeOut, timeOut) << text;
    EXPECT_EQ(conf.Data().retryTimes, retryTimes) << text;
  }
}
