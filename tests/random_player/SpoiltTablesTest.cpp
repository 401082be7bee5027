// The server publishes tables in which columns are wrong and rows are missing. The game starts with
// them, fights, and goes on whatever its player taps on. SEED=17 ROUNDS=50 spoils others and more
// of them, COLUMNS=30 as many at once, ONLY="avatars|magics" those in tables of such names.
#include <gtest/gtest.h>

#include <regex>

#include "config/units/MagicConfManager.h"
#include "engine/store/Json.h"
#include "net/requests/ZVSnsConfig.h"
#include "tests/api/Attack.h"
#include "tests/api/RunningGame.h"
#include "tests/api/Spoil.h"
#include "tests/backend/SampleData.h"
#include "tests/random_player/Amounts.h"
#include "tests/random_player/RandomPlayer.h"
#include "tests/random_player/RichPlayer.h"

namespace {

// Fetches the tables that a running backend publishes, writes spoilt copies of some into a folder
// beside the server's data and starts the game on them. The fixture keeps the tables as they were
// first read, and each spoiling sets out from those, so faults do not pile up from round to round.
// One test fights and taps at random for a range of seeds, the other checks that the player's
// amounts come to no harm. Removing the folder takes the faults back, and both tests then start
// the game again to see what was kept.
int wanted(const char* name, int otherwise) {
  const char* const number = std::getenv(name);
  return number ? std::stoi(number) : otherwise;
}

// A player who has everything, and the tables that the server publishes. Only the game gets what is
// wrong, not the server itself.
class Tables : public testing::Test {
 protected:
  Tables() {
    makeRich(data_.folder);
    backend_.emplace(0, "--game " + data_.folder);
    const char* const only = std::getenv("ONLY");
    const std::regex names(only ? only : "");
    // Empty tables are left out because spoilOne takes the columns from the first row. Without
    // ONLY the pattern is empty, and regex_search finds an empty pattern in any name.
    const auto take = [&](const std::string& name, const Value& rows) {
      if (!rows.list()->empty() && std::regex_search(name, names)) tables_.emplace_back(name, rows);
    };
    const Value keys = published(backend_->address("load_config_new.php?key=keys"));
    for (const Value& entry : *keys.list()) {
      const Value file = published(entry.map()->get("url").text());
      // A published file is either one table, which is a list and goes by the key of its entry, or
      // a map that holds several tables under their own names.
      if (file.list()) take(entry.map()->get("key").text(), file);
      if (!file.map()) continue;
      for (const auto& [name, rows] : *file.map()) take(name, rows);
    }
    RunningGame(*backend_, folder_).name("Cato");
  }

  void start() const { RunningGame(*backend_, folder_); }
  void mend() { std::filesystem::remove_all(published_); }
  // The table has to be in tables_, so ONLY must let its name pass. Nothing is mended first, which
  // lets calls for different tables add up.
  void set(const std::string& table, const std::string& column, const Value& value) {
    const auto found = std::ranges::find(tables_, table, &std::pair<std::string, Value>::first);
    // Written out and read again, the rows are a copy of their own, and tables_ stays as
    // published.
    Value rows = json::read(json::write(found->second));
    for (Value& row : **rows.get<Value::List>()) (**row.get<Value::Map>())[column] = value;
    Files::write(published_ + "/" + table + ".json", json::write(rows));
  }
  void spoil(unsigned seed, int columns) {
    mend();
    Spoil by(seed);
    // One table can be drawn twice. Its later file then replaces the earlier one, so fewer tables
    // than asked for may be wrong.
    for (int i = 0; i < columns; ++i) {
      const auto& [name, rows] = tables_[by.below(static_cast<int>(tables_.size()))];
      Value wrong = json::read(json::write(rows));
      spoilOne(**wrong.get<Value::List>(), by, name);
      Files::write(published_ + "/" + name + ".json", json::write(wrong));
    }
  }

 private:
  static Value published(const std::string& address) {
    ZVSnsConfig::Instance()->useHash = false;
    return json::read(
        ZVSnsProxy::DecompressBytes(RunningBackend::finish(WebRequest::get(address))->body()));
  }

  static void spoilOne(JsonList& rows, Spoil& by, const std::string& name) {
    // Kind 0 removes all rows and 1 drops about half of them. Kinds 2 to 6 put one wrong value
    // into a column throughout, 7 to 11 draw a new one for each row.
    const int kind = by.below(12);
    if (kind == 0) rows.clear();
    if (kind == 1) std::erase_if(rows, [&](const Value&) { return by.below(2) == 0; });
    if (kind < 2) return std::printf("%s lacks rows\n", name.c_str()), void();
    const std::vector<std::string> columns = rows.front().map()->keys();
    const std::string& column = columns[by.below(static_cast<int>(columns.size()))];
    // Drawn for kinds 7 to 11 as well, which do not use it. Skipping it there would change what a
    // known seed spoils.
    const Value everywhere = by.wrong();
    for (Value& row : rows) {
      // A row that lacks the column stays without it.
      if (row.map()->contains(column))
        (**row.get<Value::Map>())[column] = kind < 7 ? everywhere : by.wrong();
    }
    std::printf("%s.%s is %s\n", name.c_str(), column.c_str(),
                kind < 7 ? json::write(everywhere).c_str() : "wrong in each row");
  }

  // Declared first because published_ and the backend need its folder. Members go in reverse
  // order, so the backend ends before the data does.
  const SampleData data_;
  const std::string folder_ = Files::data() + "/game", published_ = data_.folder + "/published";
  std::optional<RunningBackend> backend_;
  std::vector<std::pair<std::string, Value>> tables_;
};

std::vector<QELObjectID> allFighters() {
  std::vector<QELObjectID> all;
  for (const EnumType::Member& member : enumOf<QELObjectID>().members) {
    const int id = member.value;
    if ((id >= AID_Footman && id < AID_End) || (id > HID_Begin && id < HID_End) ||
        (isSpell(id) && Conf::MagicConfManager::Instance()->GetData(QELObjectID(id))))
      all.push_back(QELObjectID(id));
  }
  return all;
}

TEST_F(Tables, ThatAreSpoiltNeitherEndNorLockTheGame) {
  const Logged told;  // each wrong value may be told
  const int first = wanted("SEED", 1);
  // SEED=17 with ROUNDS=50 runs 17 to 66. The seed drives both the tables and the taps, so one
  // round can be repeated by its seed with ROUNDS=1.
  for (int seed = first; seed < first + wanted("ROUNDS", 2); ++seed) {
    SCOPED_TRACE(seed);
    std::printf("seed %d\n", seed);
    spoil(static_cast<unsigned>(seed), wanted("COLUMNS", 10));
    start();
    ASSERT_EQ(Scene::name(), "2dtest") << Driver::screen();
    std::map<std::string, int> lines;
    Log::entries() += {Owner::always(), [&](const LogEntry& entry) {
                         // Equality rather than "at least" reports a message once per round, even
                         // if it goes on being logged.
                         if (++lines[entry.message] == 100)
                           ADD_FAILURE() << "again and again: " << entry.message << "\n"
                                         << Log::callStack();
                       }};
    fight(allFighters());
    ASSERT_TRUE(comesHome()) << Driver::screen();
    RandomPlayer player(static_cast<unsigned>(seed));
    for (int i = wanted("TAPS", 20); i > 0 && !App::ending(); --i)
      ASSERT_TRUE(player.tap()) << "nothing leads on\n" << Driver::screen();
    EXPECT_LT(lines.size(), 300u);
    if (!App::ending() && Amounts::canUpload()) Amounts::upload();
  }
  // A start on the right tables shows whether a spoilt round left something behind that still
  // keeps the game from its home scene.
  mend();
  start();
  EXPECT_EQ(Scene::name(), "2dtest") << "something wrong was kept\n" << Driver::screen();
}

// What the game works out from tables is kept for good, and the next login reads it again.
TEST_F(Tables, ThatAreSpoiltCostNothingOfWhatIsKept) {
  const Amounts before = Amounts::shown();
  const Logged told;
  set("cnf_client_noattacks", "maxStoredGold", "");
  set("cnf_client_armoytalents", "value", 2e9);
  // The first pass starts on the wrong tables and uploads what came of them. The second starts on
  // the right ones, with whatever the first left.
  for (int i = 0; i < 2; ++i) {
    start();
    ASSERT_EQ(Scene::name(), "2dtest") << Driver::screen();
    Amounts::upload();
    mend();
  }
  EXPECT_EQ(before.to(Amounts::shown()), "");
}

}  // namespace
