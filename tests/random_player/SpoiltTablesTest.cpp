// The server publishes tables with wrong values, of which whole columns or rows may be missing. The
// game starts, and whatever players tap on goes on. SEED=17 ROUNDS=50 spoils others.
#include <gtest/gtest.h>

#include "core/json/RuntimeJSON.h"
#include "net/requests/ZVSnsConfig.h"
#include "net/requests/ZVSnsProxy.h"
#include "tests/api/RunningGame.h"
#include "tests/api/Spoil.h"
#include "tests/engine/store/Logged.h"
#include "tests/random_player/RandomPlayer.h"
#include "tests/random_player/RichCity.h"

namespace {

using VqJson::RuntimeJSON;

int number(const char* name, int otherwise) {
  const char* const wanted = std::getenv(name);
  return wanted ? std::stoi(wanted) : otherwise;
}

// What the server publishes. Only the game sees what is wrong, not the server.
class SpoiltTables {
 public:
  SpoiltTables(const RunningBackend& backend, const std::string& game) : folder_(game + "/published") {
    ZVSnsConfig::Instance()->useHash = false;
    const Value keys = content(backend.address("load_config_new.php?key=keys"));
    for (const Value& entry : *keys.list()) {
      const Value table = content(entry.map()->get("url").text());
      if (const JsonMap* const several = table.map()) {
        for (const auto& [name, rows] : *several) tables_[name] = rows;
      } else {
        tables_[entry.map()->get("key").text()] = table;
      }
    }
  }

  void spoil(Spoil& by) {
    auto table = std::next(tables_.begin(), by.below(static_cast<int>(tables_.size())));
    const std::string& name = table->first;
    JsonList rows = *RuntimeJSON::jsonDecode(RuntimeJSON::jsonEncode(table->second)).list();
    if (rows.empty()) return;
    const int kind = by.below(12);
    if (kind == 0) {
      rows.clear();
    } else if (kind == 1) {
      std::erase_if(rows, [&](const Value&) { return by.below(2) == 0; });
    } else {
      const std::vector<std::string> columns = rows[by.below(int(rows.size()))].map()->keys();
      const std::string column = columns[by.below(int(columns.size()))];
      std::printf("%s.%s ", name.c_str(), column.c_str());
      const Value same = by.wrong();
      for (Value& row : rows) {
        if (!row.map() || !row.map()->contains(column)) continue;
        if (kind < 6) (**row.get<Value::Map>())[column] = same;
        else if (kind < 9) (**row.get<Value::Map>())[column] = by.wrong();
        else if (by.below(3) == 0) (**row.get<Value::Map>())[column] = by.wrong();
      }
      std::printf("(%d: %s)\n", kind, RuntimeJSON::jsonEncode(JsonList{same}).c_str());
    }
    if (kind < 2) std::printf("%s (%d)\n", name.c_str(), kind);
    std::fflush(stdout);
    Files::write(folder_ + "/" + name + ".json", RuntimeJSON::jsonEncode(rows));
  }
  void mend() {
    std::filesystem::remove_all(folder_);
  }

 private:
  static Value content(const std::string& address) {
    return RuntimeJSON::jsonDecode(ZVSnsProxy::DecompressBytes(
        RunningBackend::finish(WebRequest::get(address))->body()));
  }
  const std::string folder_;
  std::map<std::string, Value> tables_;
};

}  // namespace

TEST(SpoiltTables, NeitherEndNorLockTheGame) {
  const int seed = number("SEED", 1);
  const SampleData data;
  makeRich(data);
  const RunningBackend backend(0, "--game " + data.folder);
  const std::string folder = Files::data() + "/game";
  SpoiltTables tables(backend, data.folder);
  {
    RunningGame game(backend, folder);
    ASSERT_EQ(Scene::name(), "2dtest") << Driver::screen();
    game.name("Cato");
  }
  std::set<std::string> faults;
  for (int round = 0; round < number("ROUNDS", 3); ++round) {
    std::printf("== round %d\n", seed + round);
    Spoil spoil(seed + round);
    for (int i = number("FAULTS", 8); i > 0; --i) tables.spoil(spoil);
    const auto begin = std::chrono::steady_clock::now();
    RunningGame game(backend, folder);
    EXPECT_EQ(Scene::name(), "2dtest") << seed + round << Driver::screen();
    for (const auto& [message, stack] : std::exchange(Unexpected::errors, {}))
      std::printf("AT LOGIN: %s\n%s\n", message.c_str(), stack.c_str());
    std::size_t lines = 0;
    Log::entries() += {Owner::always(), [&](const LogEntry& entry) {
                         ++lines;
                         if (entry.kind < LogKind::Error || !faults.insert(entry.message).second)
                           return;
                         std::printf("LOGGED: %s\n%s\n", entry.message.c_str(),
                                     entry.stack.c_str());
                       }};
    RandomPlayer player(static_cast<unsigned>(seed + round));
    for (int i = number("TAPS", 50); i > 0 && !App::ending(); --i) {
      const std::size_t before = lines;
      EXPECT_TRUE(player.tap()) << seed + round << Driver::screen();
      if (lines - before > 50) std::printf("FLOOD %zu\n", lines - before);
    }
    Unexpected::errors.clear();
    std::printf("%zu lines\n", lines);
    std::printf("== took %.1f s\n", std::chrono::duration<double>(
                                        std::chrono::steady_clock::now() - begin).count());
    tables.mend();
  }
}
