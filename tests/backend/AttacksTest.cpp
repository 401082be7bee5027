// What hostile games, other programs of this machine and web pages in its browser try. The server
// is the one that players have, without what only developers ask for.
#include <gtest/gtest.h>

#include <deque>
#include <filesystem>
#include <fstream>

#include "engine/store/Codecs.h"
#include "engine/web/Form.h"
#include "tests/backend/Game.h"
#include "tests/backend/Link.h"
#include "tests/backend/SampleData.h"

namespace {

ValueList crowdedCity() {
  ValueList buildings;
  for (int i = 0; i < 3000; ++i)
    buildings.push_back(
        ValueMap{{"build_id", i}, {"build_type", 1}, {"level", 1}, {"position", 1}});
  return buildings;
}

bool lives(const RunningBackend& backend) {
  return RunningBackend::finish(WebRequest::get(backend.address("health")))->status() == 200;
}

}  // namespace

TEST(Attacks, ByRequestsChangeNothing) {
  const SampleData data;
  data.change("new_player.json", R"("tutorial": 0)", R"("tutorial": -1)");
  const RunningBackend backend(0, "--game " + data.folder, RunningBackend::Players);
  Game victim(backend), thief(backend);
  victim.logIn("hers");
  victim.call("api.offline", {});
  thief.logIn("his");
  const std::string name =
      thief.call("api.getRoleVar", {{"var_name", "nickname"}}).get("nickname").text();
  const Value computer("900001");
  const ValueMap bread{{"item_code", "2010001"}, {"num", 5}};
  const ValueMap soldier{{"avatar_id", "299"}, {"level", "2147483647"}, {"vol", 1}};
  ValueList guesses;
  for (int i = 0; i < 300; ++i) {
    guesses.push_back(ValueMap{
        {"api_name", "api.playerLogin"}, {"username", "Livia"}, {"password", std::to_string(i)}});
  }
  ValueList tooMany(1000, ValueMap{{"api_name", "api.getServerTS"}});
  ASSERT_FALSE(thief.attack(victim.player).empty());
  thief.call("battle.endBattle", {{"uid", victim.player}});
  const std::tuple<const char*, const char*, ValueMap> refused[] = {
      {"an attack that avenges nothing", "battle.revenge", {{"appoint_uid", victim.player}}},
      {"the state of somebody else", "api.cmdsCall", {{"uid", victim.player}, {"gold", 0}}},
      {"gems for nothing", "api.cmdsCall", {{"gem", -1000}}},
      {"a base of the computer", "api.cmdsCall", {{"uid", computer}, {"build_ids", ValueList{1}}}},
      {"items for nothing", "item.dropItems", bread},
      {"the first level of all others", "setting.uploadMapData", {{"map", ValueList{}}}},
      {"a victory without a fight",
       "pet.setChallengeLevelData",
       {{"challenge_id", "Forest_1"}, {"star", 3}}},
      {"troops for strangers",
       "union.sendSoldierV2",
       {{"receive_id", victim.player}, {"message_id", "1"}, {"soldier_data", soldier}}},
      {"honor without a battle", "challenge.cmdCalls", {{"uid", victim.player}, {"star", 3}}},
      {"a result that keeps its victim from hearing of any",
       "battle.saveBattleResult",
       {{"achieve_point", "x"}}},
      {"an army without end", "battle.saveBattleResult", {{"attack_spend", ValueList(1000, 1)}}},
      {"a city that nobody could look at",
       "api.cmdsCall",
       {{"uid", thief.player}, {"build_list", crowdedCity()}}},
      {"a name that fills the memory",
       "api.playerRegister",
       {{"username", std::string(100000, 'x')}, {"password", "x"}, {"device_id", "x"}}},
      {"more than a batch holds", "batch.sendAllMessages", {{"apis", tooMany}}}};
  for (const auto& [what, operation, request] : refused)
    EXPECT_LT(code(thief.call(operation, request)), 0) << what;

  victim.logIn("hers");
  EXPECT_EQ(code(victim.call("player.changeName", {{"nickname", "Victor"}})), 0);
  for (const std::string taken : {"Victor", "victor ", "Vic\u200Btor", "\n\n"}) {
    thief.call("api.cmdsCall", {{"nickname", taken}, {"role_name", taken}});
    EXPECT_LT(code(thief.call("player.changeName", {{"nickname", taken}})), 0) << taken;
  }
  thief.call("api.cmdsCall", {{"nickname", std::string(100, 'x')}, {"role_name", "g_Nobody_here"}});
  EXPECT_EQ(thief.call("api.getRoleVar", {{"var_name", "nickname"}}).get("nickname"), Value(name));
  thief.call("api.playerRegister",
             {{"username", "Livia"}, {"password", "right"}, {"device_id", "livia"}});
  thief.call("batch.sendAllMessages", {{"apis", guesses}});
  const auto logIn = [&](const std::string& password) {
    return code(thief.call("api.playerLogin", {{"username", "Livia"}, {"password", password}}));
  };
  EXPECT_EQ(logIn("right"), 0) << "a batch guesses nothing";
  const Value once = thief.call("api.checkBinding", {{"device_id", "livia"}}).get("password");
  for (int i = 0; i < 5; ++i) EXPECT_LT(logIn(std::to_string(i)), 0);
  EXPECT_LT(logIn("right"), 0) << "guessing has to wait";
  EXPECT_EQ(logIn(codec::md5Text(once.text())), 0) << "her own game does not guess";
}

// Codes of phone numbers have six digits.
TEST(Attacks, GuessFewCodes) {
  const RunningBackend backend(0, "", RunningBackend::Players);
  const Game game(backend);
  const auto ask = [&](const char* operation, const std::string& proof = "") {
    return code(
        game.call(operation, {{"mobile", "13812345678"}, {"password", "veni"}, {"code", proof}}));
  };
  const auto sentCode = [&](const char* operation) {
    EXPECT_EQ(ask(operation), 0);
    return Files::read(Files::data() + "/backend/phones/13812345678.txt")->substr(26, 6);
  };
  EXPECT_EQ(ask("social.register", sentCode("social.requestRegisterCode")), 0);
  const std::string own = sentCode("social.requestResetCode");
  sentCode("social.requestResetCode");
  EXPECT_EQ(ask("social.reset", own), 0) << "though somebody else has asked for another";
  const std::string last = sentCode("social.requestResetCode");
  for (int i = 0; i < 10; ++i) EXPECT_LT(ask("social.reset", std::to_string(i)), 0);
  EXPECT_LT(ask("social.reset", last), 0);
  sentCode("social.requestResetCode");
  EXPECT_LT(ask("social.requestResetCode"), 0);
}

// Who takes all that an attack can take, again and again, also as somebody new each time.
TEST(Attacks, DontEmptyACityOrKeepItsOwnerOut) {
  const SampleData data;
  data.change("new_player.json", R"("tutorial": 0)", R"("tutorial": -1)");
  const RunningBackend backend(0, "--game " + data.folder, RunningBackend::Players);
  Game victim(backend), thief(backend);
  victim.logIn("hers");
  const int gold = victim.roleVariable("gold");
  victim.call("api.offline", {});
  const auto rob = [&](int taken) {
    const Value id = thief.attack(victim.player).get("battle_id");
    if (id.isNone()) return false;
    const ValueMap result{{"battle_id", id}, {"loot_gold", 1}};
    thief.call("battle.cmdsCall", {{"saveBattleResult", result},
                                   {"beAttackedShield", ValueMap{{"star", 0}}},
                                   {"setRoleVar", ValueMap{{"gold", gold - taken}}}});
    return true;
  };
  const ValueMap device{{"device_id", "hers"}, {"server_id", 1}};
  thief.logIn("his");
  EXPECT_TRUE(rob(1));
  EXPECT_EQ(victim.call("api.loginDevice", device).get("login"), Value(-1)) << "until it is over";
  EXPECT_TRUE(thief.attack(victim.player).empty()) << "she wants to come in";
  thief.call("battle.endBattle", {{"uid", victim.player}});
  victim.logIn("hers");
  victim.call("api.offline", {});
  for (int i = 0; i < 10; ++i) {
    thief.logIn(fmt::format("new {}", i).c_str());
    EXPECT_EQ(rob(i == 0 ? gold / 4 : gold), i < 2) << "one who takes the rest brings her a shield";
    thief.call("battle.endBattle", {{"uid", victim.player}});
  }
  victim.logIn("hers");
  EXPECT_GT(victim.roleVariable("gold"), gold * 0.6);
}

TEST(Attacks, ByFramesReachNobody) {
  const RunningBackend backend(0, "", RunningBackend::Players);
  Game anna(backend), bob(backend);
  anna.logIn("hers");
  bob.logIn("his");
  anna.call("union.unionOp", {{"cmd", "add"}, {"union_id", "aventine"}});
  const int port = socketPort(backend);
  const auto logIn = [](const Link& link, const std::string& player) {
    return link.ask(
        10000, Link::number(0, 2) + Link::text(player) + Link::text("Anna") + Link::number(0, 4));
  };
  const std::string accepted = Link::number(0, 2), refused = Link::number(1, 2);
  const Link own(port), other(port), stranger(port), silent(port);
  constexpr uid_t nobody = 65534;
  if (geteuid() == 0) {  // nobody else can send in his name
    EXPECT_EQ(logIn(Link(port, nobody), anna.player.text()), refused) << "he knows her number only";
    const Link shop(backend.port(), nobody);
    shop.send(
        fmt::format("POST /order?uid={}&package_id=starter HTTP/1.1\r\nHost: 127.0.0.1\r\n"
                    "Content-Length: 0\r\n\r\n",
                    anna.player.text()));
    const std::string head = shop.receive();
    EXPECT_NE((head + shop.receive()).find("cannot be bought"), std::string::npos) << head;
  }
  EXPECT_EQ(logIn(own, anna.player.text()), accepted);
  EXPECT_EQ(logIn(other, anna.player.text()), refused) << "she is linked already";
  EXPECT_EQ(logIn(other, "1999"), refused) << "nobody has this number";
  EXPECT_EQ(logIn(stranger, bob.player.text()), accepted);

  // Into the chat of an alliance that is not his.
  own.ask(11000, Link::text("aventine") + Link::text("Sons of Mars"));
  stranger.ask(11000, Link::text("aventine") + Link::text("Sons of Mars"));
  own.ask(11100, Link::text("Nobody else may hear this"));
  EXPECT_EQ(stranger.receive(), "");

  const std::pair<const char*, std::string> odd[] = {
      {"a length below that of any command", Link::number(3, 4)},
      {"one beyond all", Link::number(0x7fffffff, 4)},
      {"a horn without a player", Link::number(6, 4) + Link::number(30001, 2)},
      {"a text that is not there",
       Link::number(8, 4) + Link::number(10000, 2) + Link::number(60000, 2)}};
  for (const auto& [what, bytes] : odd) {
    const Link link(port);
    link.send(bytes);
    EXPECT_TRUE(lives(backend)) << what;
  }
  std::this_thread::sleep_for(std::chrono::seconds(9));
  EXPECT_TRUE(silent.hasEnded()) << "without a login";
  EXPECT_FALSE(own.hasEnded());
}

// He has a session, but the disk had no room for him.
TEST(Attacks, ByPlayersWhoWereNotKeptEndNothing) {
  const RunningBackend backend(0, "", RunningBackend::Players);
  const std::string players = Files::data() + "/backend/players";
  while (!std::filesystem::is_regular_file(players)) {  // the server may still write to the folder
    std::error_code busy;
    std::filesystem::remove_all(players, busy);
    std::ofstream(players) << "no folder";
  }
  Game game(backend);
  EXPECT_NE(code(game.call("api.loginDevice", {{"device_id", "new"}, {"server_id", 1}})), 0);
  const Link link(socketPort(backend));
  link.ask(10000, Link::number(0, 2) + Link::text("1001") + Link::text("") + Link::number(0, 4));
  link.ask(30001, Link::number(1000, 2) + Link::number(0, 2) + Link::text("Hail"));
  EXPECT_TRUE(lives(backend));
}

TEST(Attacks, ByWebPagesAndEndlessBodiesAreRefused) {
  const RunningBackend backend(0, "", RunningBackend::Players);
  for (const char* const path : {"misbehave", "misbehave/game", "notice", "debug", "clock"})
    EXPECT_EQ(RunningBackend::finish(WebRequest::post(backend.address(path), "1"))->status(), 404)
        << path;
  for (const char* const line :
       {"Host: 127.0.0.1\r\nOrigin: http://somewhere.example\r\nContent-Length: 0",
        "Host: 127.0.0.1\r\nTransfer-Encoding: chunked",
        "Host: 127.0.0.1\r\nContent-Encoding: gzip\r\nContent-Length: 0",
        "Host: 127.0.0.1\r\nSec-Fetch-Site: cross-site\r\nContent-Length: 0",
        "Host: somewhere.example\r\nContent-Length: 0", "Host: 127.0.0.1"}) {
    const Link link(backend.port());
    link.send(fmt::format("POST /run.php HTTP/1.1\r\n{}\r\n\r\n", line));
    EXPECT_TRUE(link.receive().starts_with("HTTP/1.1 403")) << line;
    EXPECT_TRUE(link.hasEnded()) << line;
  }
  std::deque<Link> slow;
  for (int i = 0; i < 40; ++i) slow.emplace_back(backend.port()).send("POST ");
  EXPECT_TRUE(lives(backend));
}

TEST(Attacks, ByDeepOrEndlessTextsAreRefusedUnread) {
  const RunningBackend backend(0, "", RunningBackend::Players);
  const Game game(backend);
  const std::string deep = R"({"a":)" + std::string(100000, '[') + std::string(100000, ']') + "}";
  std::string many = R"({"a":[{})";
  for (int i = 0; i < 600000; ++i) many += ",{}";
  many += "]}";
  for (const std::string& text : {deep, many}) {
    EXPECT_LT(code(game.send(SnsZlib::Instance()->compressString(text))), 0);
    const auto web = WebRequest::put(backend.address("log"), text);
    EXPECT_EQ(RunningBackend::finish(web)->status(), 400);
  }
  Form form;
  form.add("email", std::string(5000, 'x')).add("password", "x").add("register", "1");
  const auto web = RunningBackend::finish(WebRequest::post(backend.address("email"), form));
  EXPECT_NE(json::read(web->text()).map()->get("code"), Value(0));
  EXPECT_TRUE(lives(backend));
}
