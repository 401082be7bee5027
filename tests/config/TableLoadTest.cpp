/*
 * Drives a table through download, cache and parsing without a network, then checks what managers
 * make of bad rows and of settings. Numbers is the table under test: a test calls load, passes
 * bodies to arrive as a finished download would, and reads the counters. The digest in current
 * decides whether a cached file still counts as fresh. Nothing here sets the counters back
 * although several tests count from zero, so each of those needs a new instance, as a process of
 * its own gives.
 */
#include <gtest/gtest.h>

#include "config/buildings/DecorationNaturalConfManager.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/core/GameplayConfManager.h"
#include "config/core/TableFile.h"
#include "config/items/SkinConf.h"
#include "config/items/SkinConfManager.h"
#include "config/modes/UnrealConfManager.h"
#include "engine/store/Codecs.h"
#include "engine/store/Files.h"
#include "net/requests/ZVSnsProxy.h"
#include "tests/engine/store/Logged.h"

namespace table_load_test {

std::string fileOf(const std::string& json) { return ZVSnsProxy::CompressString(json); }

// A table whose index answers are given by the test.
class Numbers : public Conf::BaseConf<Numbers> {
 public:
  int completions = 0, parses = 0;
  Conf::TableRows rows;
  std::string current;  // digest of what the server offers

  // The completion callback has to be in place first, because a load can end inside this call:
  // with an empty address, or when the cache is fresh. The first callback answers whether a file
  // with this digest is outdated, the second gives the address.
  void load(const std::string& url = "http://127.0.0.1:9/numbers") {
    mDlg = {Owner::always(), [this] { ++completions; }};
    LoadAssetsWithKey(nullptr,
                      {Owner::always(), [this](const std::string&,
                                               const std::string& md5) { return md5 != current; }},
                      {Owner::always(), [url](const std::string&) { return url; }}, "numbers");
  }
  // Plays the part of a finished download. An empty optional is a download that failed, while a
  // text is a body that may still prove unreadable.
  void arrive(const std::optional<std::string>& bytes) {
    OnFileDownloadFinished("http://127.0.0.1:9/numbers", "", bytes, Value("numbers"));
  }
  void ParseServerConf(const std::string& bts) override {
    ++parses;
    rows = DecodeRows(bts);
  }
  // Rows may only be read after CheckLazyLoad, which does the parsing that a late load has put
  // off.
  const Conf::TableRows& lookup() {
    CheckLazyLoad();
    return rows;
  }
  DESCRIBED(Numbers)
};
DESCRIBE(Numbers, Conf::AConf) {}

class TableLoad : public testing::Test {
 protected:
  void SetUp() override {
    Log::printing(false);
    Conf::AConf::SetChannelFolder("cld_1_2");
    table.current = codec::md5Text(good);
  }
  const std::string good = fileOf("[1,2,3]");
  const std::string cache = Files::data() + "/cld_1_2/numbers.quv";
  Numbers& table = *Numbers::Instance();
};

TEST_F(TableLoad, DownloadsOnceAndThenReadsItsCache) {
  table.load();
  EXPECT_EQ(table.completions, 0);
  table.arrive(good);
  EXPECT_EQ(table.completions, 1);
  EXPECT_EQ(table.rows.size(), 3u);
  EXPECT_EQ(Files::read(cache), good);

  // The digest still matches current, so the load ends by itself, without a call of arrive.
  table.load();  // the same bytes are not parsed again
  EXPECT_EQ(table.completions, 2);
  EXPECT_EQ(table.parses, 1);

  const std::string other = fileOf("[4]");
  // Puts a new file into the cache with a matching digest. The single row afterwards can only have
  // come from there, as nothing arrives.
  Files::write(cache, other);
  table.current = codec::md5Text(other);
  table.load();
  EXPECT_EQ(table.rows.size(), 1u);
  EXPECT_EQ(table.LoadError(), "");
}

TEST_F(TableLoad, EndsOnceHoweverItFails) {
  const Provoked errors({"it could not be downloaded", "the server does not list it",
                         "cannot be read", "the body is too short"});
  // Without an address the load ends at once, with one completion and an error.
  table.load("");
  EXPECT_EQ(table.completions, 1);
  EXPECT_NE(table.LoadError(), "");

  table.load();
  // Five failed downloads in a row end the load exactly once. Which of them ends it is not
  // checked.
  for (int attempt = 0; attempt < 5; ++attempt) table.arrive(std::nullopt);
  EXPECT_EQ(table.completions, 2);

  table.load();
  // The first unreadable body does not complete the load; only the second one does, and neither
  // stays in the cache.
  table.arrive("garbage");  // is fetched once more
  EXPECT_EQ(table.completions, 2);
  table.arrive("garbage");
  EXPECT_EQ(table.completions, 3);
  EXPECT_FALSE(Files::exists(cache));

  // An earlier failure does not stick: a good load clears the error.
  table.load();
  table.arrive(good);
  EXPECT_EQ(table.completions, 4);
  EXPECT_EQ(table.LoadError(), "");
}

TEST_F(TableLoad, KeepsWhatItHasWhenNothingBetterComes) {
  const Provoked errors({"that of the last login stays", "the body is too short"});
  table.load();
  table.arrive(good);
  // No cached file can have this digest, so every load below wants a download, though the rows of
  // the first load are still there.
  table.current = "another";
  const std::string cut = good.substr(0, good.size() / 2);
  // Each entry holds the bodies of one load: two halves of a compressed file, or five downloads
  // that fail. Either way the old rows and the old cache remain.
  const std::vector<std::vector<std::optional<std::string>>> arrivals = {
      {cut, cut}, std::vector<std::optional<std::string>>(5)};
  for (const auto& bodies : arrivals) {
    table.load();
    for (const std::optional<std::string>& body : bodies) table.arrive(body);
    EXPECT_EQ(table.rows.size(), 3u);
    EXPECT_EQ(Files::read(cache), good);
    EXPECT_NE(table.LoadError(), "");
    // The first body is empty only where the download itself failed. HasFailed is true then, but
    // false for bodies that came and could not be read, although both leave an error.
    EXPECT_EQ(table.HasFailed(), !bodies.front());
  }
}

// The log names the table, the row and the cell.
TEST(BadRows, AreLeftOutAndBadCellsPassedOver) {
  Logged log;
  auto* const skins = Conf::SkinConfManager::Instance();
  // Rows are counted from 1. Row 2 has no item code and row 3 is no object, so both are dropped,
  // while rows 1 and 4 share the code "1" and become one skin. Row 4 keeps its place despite the
  // bad cell: atk_val stays 0 and hp_val is 7.
  skins->ParseServerConf(fileOf(R"({"cnf_item_skins": [
      {"item_code": "1", "level": 1, "atk_val": 10},
      {"level": 2, "atk_val": 20},
      "no row",
      {"item_code": "1", "level": 3, "atk_val": "many", "hp_val": 7}]})"));
  ASSERT_EQ(skins->cnf_item_skins.size(), 1u);
  const auto level = skins->GetSkinLevelConf("1", 3);
  EXPECT_EQ(level->atk_val, 0);
  EXPECT_EQ(level->hp_val, 7);
  EXPECT_EQ(log.count("Table cnf_item_skins, row 2: it is left out"), 1);
  EXPECT_EQ(log.count("Table cnf_item_skins, row 3: it is left out"), 1);
  EXPECT_EQ(log.count("Table cnf_item_skins, row 4: atk_val cannot be \"many\""), 1);

  auto* const avatars = Conf::UnrealConfManager::Instance();
  avatars->ParseServerConf(fileOf(R"([{"townLevel": 1}, 7, {"townLevel": 2, "hpPlus": "much"}])"));
  EXPECT_EQ(avatars->GetHeroPropPlus(2)->townLevel, 2);
  // The log still holds the lines of the skins above, where a row 2 was left out too, hence 2 and
  // not 1.
  EXPECT_EQ(log.count("row 2: it is left out"), 2);
  EXPECT_EQ(log.count("hpPlus"), 1);
}

// In late mode the arrival parses nothing; the first lookup does it, and the second reuses the
// rows. A new load must make the next lookup parse again, or it would answer with the three old
// rows.
TEST_F(TableLoad, ParsesLateAndAfreshAfterEachLoad) {
  table.SetLoadMode(true);
  table.load();
  table.arrive(good);
  EXPECT_EQ(table.parses, 0);
  EXPECT_EQ(table.lookup().size(), 3u);
  table.lookup();
  EXPECT_EQ(table.parses, 1);
  const std::string other = fileOf("[4]");
  table.current = codec::md5Text(other);
  table.load();
  table.arrive(other);
  EXPECT_EQ(table.lookup().size(), 1u);
  // The table is a singleton, so the mode would otherwise outlast the test.
  table.SetLoadMode(false);
}

TEST(GameSettings, AreNumbersTextsSwitchesAndViews) {
  const Provoked errors({"Can not parse int with abc"});
  using Conf::GameplayConfManager;
  Log::printing(false);
  GameplayConfManager* game = GameplayConfManager::Instance();
  // Before any settings have been parsed there is no view, and callers get null.
  EXPECT_FALSE(game->GetConfig<GameplayConfManager::NormalConfig>());
  game->ParseServerConf(fileOf(
      R"([{"key":"MaxTombstones","data":12},{"key":"X","data":"abc"},
          {"key":"ChatTownLvLimit","data":"7"},{"key":"open_player_avatar","data":"1|-1|2"},
          {"key":"unionMaxLevel","data":"many"}])"));
  EXPECT_EQ(game->GetConfField("MaxTombstones"), 12);
  game->SetConfField("MaxTombstones", 20);
  EXPECT_EQ(game->GetConfField("MaxTombstones"), 20);
  // A key whose text is no number gives cUnsetVal, whereas a key that was never sent gives 0.
  EXPECT_EQ(game->GetConfField("X"), GameplayConfManager::cUnsetVal);
  EXPECT_EQ(game->GetConfField("Missing"), 0);
  const auto view = game->GetConfig<GameplayConfManager::NormalConfig>();
  // A view turns the text "7" into a number; "many" cannot be turned and leaves the field at 0.
  EXPECT_EQ(view->ChatTownLvLimit, 7);
  EXPECT_EQ(view->unionMaxLevel, 0);
  EXPECT_TRUE(view->IsOpenPlayerAvatar());
  EXPECT_FALSE(view->IsOpenPlayerAvatarFrame());

  Conf::GameSettingsConfManager* settings = Conf::GameSettingsConfManager::Instance();
  settings->ParseServerConf(fileOf(
      R"([{"key":"NewChat","val":"1"},{"key":"Ladder","val":"0"},{"key":"HideHorn","val":"yes"},
          {"key":"GameCenter","val":"1"}])"));
  EXPECT_TRUE(settings->NewChat());
  EXPECT_FALSE(settings->Ladder());
  // "yes" does not switch anything on, unlike "1".
  EXPECT_FALSE(settings->HideHorn());
  EXPECT_TRUE(settings->HasGameCenter());
  // Adding the same key again replaces its value, so the later 0 counts.
  settings->AddRuntimeConfig("hasWonder", 1);
  settings->AddRuntimeConfig("hasWonder", 0);
  EXPECT_FALSE(settings->HasWonder());
}

// Second has a default other than 0, so a field that fell back to its default can be told from one
// that was merely zeroed.
struct SecondLoad {
  int First = 0, Second = 5;
  DESCRIBED(SecondLoad)
};
DESCRIBE(SecondLoad) { FIELDS(First, Second); }

// What was asked for before is right also after the next login.
TEST(SecondLoad, AnswersFromTheNewRows) {
  auto* const game = Conf::GameplayConfManager::Instance();
  game->SetGlobalConfigs(JsonMap{{"First", 1}});
  EXPECT_EQ(game->GetGlobalConfig<SecondLoad>()->First, 1);
  game->SetGlobalConfigs(JsonMap{{"Second", 2}});
  // The new settings have no First, so it must return to its default of 0. An answer remembered
  // from before would still say 1.
  EXPECT_EQ(game->GetGlobalConfig<SecondLoad>()->First, 0);
  EXPECT_EQ(game->GetGlobalConfig<SecondLoad>()->Second, 2);

  auto* const settings = Conf::GameSettingsConfManager::Instance();
  settings->ParseServerConf(fileOf(R"([{"key":"First","val":"1"},{"key":"Second","val":"2"}])"));
  const auto view = settings->GetConfig<SecondLoad>();
  EXPECT_EQ(view->Second, 2);
  // The view was fetched before this parse and is filled anew in place. First becomes 3, and
  // Second, now missing, goes from 2 back to its default of 5. Whoever keeps the pointer sees the
  // new values.
  settings->ParseServerConf(fileOf(R"([{"key":"First","val":"3"}])"));
  EXPECT_EQ(view->First, 3);
  EXPECT_EQ(view->Second, 5);
  EXPECT_EQ(settings->GetConfig<SecondLoad>(), view);

  auto* const nature = Conf::DecorationNaturalConfManager::Instance();
  // The same number goes into both rows, so the second pass fails if anything still answers with
  // 1. The size check shows that rows replace the earlier ones and do not pile up.
  for (const int width : {1, 2}) {
    nature->ParseServerConf(fileOf(fmt::format(
        R"({{"cnf_client_decorations":[],
             "cnf_client_naturals":[{{"id":109,"buildingWidth":{0}}},
                                    {{"type":1,"levelMax":{0}}}]}})",
        width)));
    EXPECT_EQ(nature->GetNaturalData(NID_AppleTree)->buildingWidth, width);
    ASSERT_EQ(nature->RespawnProbability().size(), 1u);
    EXPECT_EQ(nature->RespawnProbability().front()->levelMax, width);
  }
}

}  // namespace table_load_test
