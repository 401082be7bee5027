// Players who tap at random, in a new city and in one that has everything; half of them meet a
// server that refuses much and spoils some of its replies. Nothing they do makes the game log an
// error, end or stand still.
// SEED=17 TAPS=500 plays another one, for longer.
#include <gtest/gtest.h>

#include "tests/api/RunningGame.h"
#include "tests/backend/SampleData.h"
#include "tests/engine/store/Logged.h"
#include "tests/random_player/RandomPlayer.h"
#include "tests/random_player/RichPlayer.h"
#include "tests/random_player/WholePlayer.h"

namespace {

int setting(const char* name, int otherwise) {
  const char* const wanted = std::getenv(name);
  return wanted ? std::stoi(wanted) : otherwise;
}

// From now on the server refuses a third of what it can be asked, each time another one.
void refuseSome(const SampleData& data, int turn) {
  JsonMap refusals;
  std::mt19937 chance(static_cast<unsigned>(turn));
  for (const Type* type : Type::all()) {
    if (!type->is(typeOf<ZVSnsEvent>())) continue;
    for (const Constant& constant : type->constants) {
      if (constant.name == "api_name" && chance() % 3 == 0) {
        refusals[constant.value.text()] = JsonMap{{"code", -5}};
      }
    }
  }
  Files::write(data.folder + "/replies.json", ZVSnsProxy::jsonEncode(refusals));
}

// And answers some others late, in part or with wrong bytes.
void spoilSome(const RunningBackend& backend, int turn) {
  static constexpr std::array ways{"late seconds 1 every 3", "garbled every 3", "well",
                                   "cut every 3", "short every 5"};
  if (turn % 8 == 0) backend.misbehave(ways[turn / 8 % ways.size()]);
}

// That a table came with wrong bytes has to be told, or that an order did not arrive.
bool tellsOfSpoiltReply(const std::string& message) {
  return message.find("(in reading the table") != message.npos ||
         message.find("what the server sends cannot be read") != message.npos ||
         message == "Create order failed!";
}

// Between the screen and what the server has kept, once it has heard of everything.
std::string differences(const std::string& folder) {
  std::string found;
  for (int i = 0; i < 3; ++i) {  // soldiers may get ready after an upload
    if (Amounts::canUpload()) Amounts::upload();
    if (!Amounts::canUpload()) return "";  // the last tap may have led elsewhere
    found = WholePlayer::differences(folder);
    if (found.empty()) break;
  }
  return found;
}

class RandomPlayers : public testing::TestWithParam<int> {};

TEST_P(RandomPlayers, MeetNoFault) {
  const int seed = setting("SEED", GetParam());
  const bool refuses = seed % 4 > 1;
  const SampleData data;
  if (seed % 2 == 0) makeRich(data.folder);
  const RunningBackend backend(0, "--game " + data.folder);
  const std::string folder = Files::data();
  const auto start = [&] { return std::make_unique<RunningGame>(backend, folder + "/game"); };

  auto game = start();
  ASSERT_EQ(Scene::name(), "2dtest") << Driver::screen();
  game->name("Cato");
  const Logged expected;  // looks at the log by itself, to tell which tap was at fault
  std::set<std::string> faults;
  const auto listen = [&] {
    Log::entries() +=
        {Owner::always(), [&](const LogEntry& entry) {
           if (entry.kind < LogKind::Error || (refuses && tellsOfSpoiltReply(entry.message)))
             return;
           if (!faults.insert(entry.message).second) return;
           std::printf("LOGGED: %s\n%s\n", entry.message.c_str(), entry.stack.c_str());
         }};
  };
  listen();
  RandomPlayer player(static_cast<unsigned>(seed));
  Amounts had = Amounts::shown();
  for (int i = setting("TAPS", 120); i > 0; --i) {
    if (refuses) refuseSome(data, i), spoilSome(backend, i);
    ASSERT_TRUE(player.tap()) << "nothing leads on, seed " << seed << "\n" << Driver::screen();
    if (App::ending()) {
      App::end();
      game = start();
      listen();
    }
    const Amounts has = Amounts::canUpload() ? Amounts::shown() : had;
    if (has != had) std::printf("now %s\n", had.to(has).c_str());
    had = has;
  }
  Files::remove(data.folder + "/replies.json");
  backend.misbehave("well");
  EXPECT_EQ(differences(folder), "") << "the screen shows something else";
  for (const std::string& fault : faults) ADD_FAILURE() << "seed " << seed << ": " << fault;
}

INSTANTIATE_TEST_SUITE_P(Seeds, RandomPlayers, testing::Range(1, 5));

}  // namespace
