// What a changed game can send, one row each. Whatever it is, everybody else plays on: the server
// works no longer for it than a moment, and keeps next to nothing of it.
#include <gtest/gtest.h>
#include <sys/resource.h>

#include <deque>
#include <fstream>

#include "engine/web/Form.h"
#include "tests/backend/Game.h"
#include "tests/backend/Link.h"
#include "tests/backend/SampleData.h"

namespace {

// Of the server program.
struct Use {
  double seconds = 0;           // of work
  double memory = 0, disk = 0;  // MB

  static Use of(const RunningBackend& backend) {
    const std::string process = fmt::format("/proc/{}/", backend.process());
    const auto numbers = [&](const char* file, int skipped) {
      std::ifstream text(process + file);
      std::string word;
      while (skipped-- > 0) text >> word;
      double first = 0, second = 0;
      text >> first >> second;
      return std::pair(first, second);
    };
    const auto [own, system] = numbers("stat", 13);
    Use use{(own + system) / double(sysconf(_SC_CLK_TCK)),
            numbers("statm", 1).first * double(sysconf(_SC_PAGESIZE)) / 1e6};
    for (const char* const kept : {"/backend/players", "/backend/battles"}) {
      const std::string folder = Files::data() + kept;
      for (const std::string& file : Files::list(folder))
        use.disk += double(Files::read(folder + "/" + file).value_or("").size()) / 1e6;
    }
    return use;
  }
};

struct Hostile {
  const char* what;
  std::function<void(Game& eve, const RunningBackend& backend)> send;
};

void sendText(const Game& eve, const std::string& text) {
  eve.send(SnsZlib::Instance()->compressString(text));
}

std::string repeated(std::string_view part, int times) {
  std::string all;
  while (times-- > 0) all += part;
  return all;
}

ValueList crowdedCity(int buildings) {
  ValueList city;
  for (int i = 0; i < buildings; ++i)
    city.push_back(ValueMap{{"build_id", i}, {"build_type", 1}, {"level", 1}, {"position", 1}});
  return city;
}

const std::vector<Hostile> all = {
    {"a line in the chat that is no text",
     [](Game& eve, const RunningBackend& backend) {
       const Link link(socketPort(backend));
       link.ask(10000, Link::number(0, 2) + Link::text(eve.player.text()) + Link::text("Eve") +
                           Link::number(0, 4));
       link.ask(11100, Link::text("Hail \xff\xfe"));
     }},
    {"long texts in place of a session",
     [](Game& eve, const RunningBackend&) {
       const std::string text(7 << 20, 'x');
       for (int i = 0; i < 20; ++i)
         sendText(eve,
                  fmt::format(R"({{"api_name": "api.getServerTS", "u": [{}, "{}"]}})", i, text));
     }},
    {"lists without end in lists",
     [](Game& eve, const RunningBackend&) {
       const std::string deep = std::string(60, '[') + std::string(60, ']');
       sendText(eve, R"({"api_name": "api.getServerTS", "a": [)" + deep +
                         repeated("," + deep, 60000) + "]}");
     }},
    {"a batch of long work",
     [](Game& eve, const RunningBackend&) {
       const ValueMap place{{"uniqueID", 0}, {"leftTopPos", 0}};
       eve.call("api.cmdsCall", {{"build_list", crowdedCity(1900)}});
       eve.call("map.saveUnionWarMapSetting", {{"mapSetting", ValueList{place}}});
       ValueMap visit = eve.session;
       visit["api_name"] = "map.getUnionWarMap";
       visit["uid"] = eve.player;
       eve.call("batch.sendAllMessages", {{"apis", ValueList(100, visit)}});
       ValueList ids;
       for (int i = 0; i < 1900; ++i) ids.push_back(i);
       eve.call("api.cmdsCall", {{"build_ids", ids}});
     }},
    {"names for long ids",
     [](Game& eve, const RunningBackend&) {
       for (int i = 0; i < 300; ++i)
         eve.call("api.playerRegister", {{"username", fmt::format("Eve{}", i)},
                                         {"password", "x"},
                                         {"device_id", std::string(3990, '\1')}});
     }},
    {"lists in place of ids",
     [](Game& eve, const RunningBackend&) {
       for (int i = 0; i < 30; ++i)
         eve.call("api.playerRegister", {{"username", fmt::format("Eva{}", i)},
                                         {"password", "x"},
                                         {"device_id", ValueList(1900, 1234567890)}});
     }},
    {"more goods than anybody buys",
     [](Game& eve, const RunningBackend&) {
       eve.call("api.cmdsCall", {{"item_list", ValueList(480000, 1)}});
     }},
    {"an alliance that has talked much",
     [](Game& eve, const RunningBackend&) {
       eve.call("union.unionOp", {{"cmd", "quit"}});
       eve.call("api.cmdsCall", {{"gold", 40000}});
       eve.call("union.createUnionV2", {{"name", "Evil"}, {"flag", 1}, {"restriction", -1}});
       for (int i = 0; i < 90; ++i)
         EXPECT_EQ(code(eve.call("boardcast.broadcastUnionMessage",
                                 {{"message", fmt::format("{:3990}", i)}})),
                   0);
       eve.call("union.unionOp", {{"cmd", "quit"}});
     }},
    {"buildings that carry something",
     [](Game& eve, const RunningBackend&) {
       ValueList city;
       for (int i = 0; i < 140; ++i) {
         city.push_back(ValueMap{{"build_id", i},
                                 {"build_type", 1},
                                 {"level", 1},
                                 {"position", 1},
                                 {"x", ValueList(2000, 0)}});
       }
       eve.call("api.cmdsCall", {{"build_list", city}});
     }},
    {"a hero who wears a number",
     [](Game& eve, const RunningBackend&) {
       const ValueMap hero{{"hero_id", 604}, {"level", 1}, {"equipment_list", 5}};
       eve.call("api.cmdsCall", {{"hero_list", ValueList{hero}}});
       EXPECT_EQ(code(eve.call("map.getUnionWarMap", {{"uid", eve.player}})), 0)
           << "others can look at her city";
     }},
    {"pets without end",
     [](Game& eve, const RunningBackend&) {
       const ValueMap wolf{{"pet_id", "4002"}, {"mode", 1}};
       eve.call("petbattle.saveDefenceList", {{"pet_battle_list", ValueList(60000, wolf)}});
     }},
    {"a battle without end",
     [](Game& eve, const RunningBackend&) {
       eve.call("battle.searchOpponentV2", {{"fliter_ids", ValueList{}}});
       eve.call("battle.saveBattleLog", {{"playdata", ValueList(400000, 1234567)}});
     }},
    {"links that stay silent",
     [](Game& eve, const RunningBackend& backend) {
       rlimit files{};
       getrlimit(RLIMIT_NOFILE, &files);
       files.rlim_cur = files.rlim_max;
       setrlimit(RLIMIT_NOFILE, &files);
       std::deque<Link> links;
       const int port = socketPort(backend);
       for (int i = 0; i < 1200; ++i) links.emplace_back(port);
       // This is read now for the first time.
       EXPECT_EQ(code(eve.call("lottery.requestItems", {{"type", 1}})), 0);
     }},
    {"questions for all tables",
     [](Game&, const RunningBackend& backend) {
       for (int i = 0; i < 100; ++i)
         RunningBackend::finish(WebRequest::get(backend.address("load_config_new.php?key=keys")));
     }},
};

}  // namespace

TEST(Backend, LetsNobodyHinderTheOthers) {
  const SampleData data;
  data.letPlayersLeadAnAlliance();
  const RunningBackend backend(0, "--game " + data.folder, RunningBackend::Players);
  Game bob(backend), eve(backend);
  bob.logIn("his");
  eve.logIn("hers");
  int gold = 0;
  for (const Hostile& hostile : all) {
    SCOPED_TRACE(hostile.what);
    const Use before = Use::of(backend);
    hostile.send(eve, backend);
    bob.logIn("his");
    EXPECT_EQ(code(bob.call("boardcast.getUnionMessages", {})), 0);
    EXPECT_EQ(code(bob.call("api.cmdsCall", {{"gold", ++gold}})), 0);
    EXPECT_EQ(bob.roleVariable("gold"), gold);
    const Use after = Use::of(backend);
    EXPECT_LT(after.seconds - before.seconds, 6);
    EXPECT_LT(after.memory - before.memory, 100);  // the sanitizer keeps what was freed a while
    EXPECT_LT(after.disk - before.disk, 0.3);
  }
}
