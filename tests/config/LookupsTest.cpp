// What the managers answer from small tables.
#include <gtest/gtest.h>

#include "boot/start/ServerConfig.h"
#include "config/assets/ZVControlCenterAssets.h"
#include "config/buildings/BuildingConf.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/TownLimitedConfManager.h"
#include "config/core/ConfKeysManager.h"
#include "config/items/SmithingConf.h"
#include "config/shop/BanConfManager.h"
#include "config/shop/VipConf.h"
#include "config/shop/VipConfManager.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "engine/device/DeviceInfo.h"
#include "engine/store/Codecs.h"
#include "engine/store/Files.h"
#include "engine/store/Settings.h"
#include "game/player/PlayerData.h"
#include "l10n/LangConfManager.h"
#include "net/requests/AssetsHelper.h"
#include "net/requests/ZVSnsProxy.h"
#include "tests/game/HomeScene.h"

namespace lookups_test {

// Feeds small hand-written tables to the managers and asks them at the edges: missing rows, rows
// out of order, values past the end. A table is packed as the managers expect it from the server
// and goes in through ParseServerConf, after which the lookups are compared. The later tests also
// depend on state outside the tables, such as the town centre's level, the settings and a file on
// disk.
std::string fileOf(const std::string& json) { return ZVSnsProxy::CompressString(json); }

TEST(BannedWords, AreMaskedOnceOrEverywhere) {
  auto* const words = Conf::BanConfManager::Instance();
  const auto masked = [&](const std::string& list, const std::string& text, bool everywhere) {
    words->ParseServerConf(fileOf(list));
    return words->GetBanStringEx(text, everywhere);
  };
  // The second row has no word at all and must not mask anything.
  const std::string bad = R"([{"ban_string":"Bad"},{"id":2}])";
  const std::string overlapping = R"([{"ban_string":"abc"},{"ban_string":"bcd"}])";
  // Without `everywhere` the case counts, so "bad" stays.
  EXPECT_EQ(masked(bad, "xBadx bad Bad", false), "x***x bad ***");
  EXPECT_EQ(masked(bad, "Bad bad BAD", true), "*** *** ***");
  // Both words cover "abcd" together. Masked one after the other, "abc" leaves "***d", where "bcd"
  // is no longer found.
  EXPECT_EQ(masked(overlapping, "abcd", true), "****");
  EXPECT_EQ(masked(overlapping, "abcd", false), "***d");
  EXPECT_TRUE(words->ContainsBanString("xBCD"));
  EXPECT_TRUE(std::regex_search(L"xBCD", words->CachedBanRegex()));
}

TEST(VipLevels, FollowTheCostWhateverTheOrder) {
  auto* const vips = Conf::VipConfManager::Instance();
  // The rows are out of order and level 2 has several, so neither the position nor the first row
  // of a level may decide.
  vips->ParseServerConf(fileOf(R"([
      {"level":3,"cost":600,"category":""},{"level":1,"cost":100,"type":"Dungeons","number":1},
      {"level":2,"cost":300,"type":1},{"level":2,"cost":300,"type":4,"number":7},
      {"category":"Iron","level":2,"number":50}])"));
  // 599 is one short of the 600 for level 3, and a cost beyond the last row stays at the highest
  // level.
  const std::vector<std::pair<int, int>> levels = {
      {0, 0}, {100, 1}, {599, 2}, {600, 3}, {10000, 3}};
  for (const auto& [cost, level] : levels) EXPECT_EQ(vips->GetVipLevel(cost), level) << cost;
  EXPECT_EQ(vips->GetPrivilegeByCost(300, Conf::PrivilegeType::ChallengeCount)->number, 7);
  // After the highest level there is no next one, so it is its own successor.
  EXPECT_EQ(vips->GetNextVipByLevel(3), vips->MaxVip());
  EXPECT_EQ(vips->GetIronNum(2), 50);
  EXPECT_EQ(vips->GetIronNum(3), 0);
}

TEST(Levels, AreTheFirstOfTheirRowsHoweverTheyCount) {
  Conf::SmithingConf item;
  const auto level = [&item](int wanted, const std::vector<int>& levels) {
    item.upCfgs.clear();
    for (const int number : levels) {
      item.upCfgs.push_back(std::make_shared<Conf::SmithingUpConf>());
      item.upCfgs.back()->level = number;
    }
    // Gives the position of the row that was found. A result from outside the list would give the
    // list's size.
    return std::ranges::find(item.upCfgs, item.UpConf(wanted)) - item.upCfgs.begin();
  };
  EXPECT_EQ(level(3, {1, 2, 3}), 2);
  EXPECT_EQ(level(3, {1, 3, 3}), 1);
  EXPECT_EQ(level(1, {3, 1, 2}), 1);
  // An unknown level takes the last row, not the highest: position 2 holds level 2, while level 3
  // is at position 0.
  EXPECT_EQ(level(9, {3, 1, 2}), 2);
}

TEST_F(HomeScene, TheTownCentreSaysHowManyAndHowHigh) {
  auto* const towns = Conf::TownLimitedConfManager::Instance();
  std::string rows;
  for (const int count : {1, 1, 2, 2, 3}) {
    // Each round adds two rows with one brace each, so half the braces plus one is the next level:
    // 0 gives 1, 2 gives 2, up to 5.
    const int level = static_cast<int>(std::ranges::count(rows, '{')) / 2 + 1;
    rows += fmt::format(
        R"({{"id":{},"level":{},"allowCount":{}}},{{"id":{},"level":{},"allowLevel":{}}},)",
        int(BID_Hut), level, count, int(AID_Archer), level, std::min(level, 3));
  }
  // The rows end with a comma, which the parser has to accept.
  towns->ParseServerConf(fileOf("[" + rows + "]"));
  const std::shared_ptr<Conf::BuildingCountConf> huts = towns->GetData(BID_Hut);
  const auto at = [&](int townLevel) {
    PlayerManager::instance()->Player->InitTownCenterLevel(townLevel);
    return std::tuple(huts->Count(), huts->IsMax(), huts->Requirement());
  };
  // At level 2 one hut is allowed and level 3 brings the next. At level 5 all three are, and the
  // requirement is 6, one past the last row.
  EXPECT_EQ(at(2), std::tuple(1, false, 3));
  EXPECT_EQ(at(5), std::tuple(3, true, 6));

  auto* const troops = Conf::AvatarConfManager::Instance();
  for (const QELObjectID id : {AID_Archer, AID_Worker}) {
    troops->cnf_client_avatars.push_back(std::make_shared<Conf::AvatarConf>());
    troops->cnf_client_avatars.back()->id = id;
    troops->cnf_client_avatars.back()->upgradeData.resize(5);
  }
  // Five entries count from 0, so the highest is 4. The archer is still held at 3, the largest
  // allowLevel in the rows.
  EXPECT_EQ(troops->GetMaxLevel(AID_Archer), 4);
  EXPECT_EQ(troops->GetData(AID_Archer)->AvatarMaxLevel(), 3);
  EXPECT_EQ(troops->GetData(AID_Worker)->AvatarMaxLevel(), 5) << "no row of the town centre";
}

TEST(Buildings, HaveTheNearestLevelWhereTheTableEnds) {
  auto* const buildings = Conf::BuildingConfManager::Instance();
  buildings->Init();
  std::string tables = fmt::format(
      R"("cnf_client_noattacks":[{{"id":{0},"name":"Hut","buildCost":1}},
         {{"id":{0},"name":"House","buildCost":2}},{{"id":{0},"name":"Villa","buildCost":3}}])",
      int(BID_Hut));
  // Adds each table the manager's key list names as an empty one, so that only the huts have rows.
  for (const std::string& key : text::split(Conf::BuildingConfManager::CFG_KEY, '-')) {
    if (tables.find(key) == tables.npos) tables += ",\"" + key + "\":[]";
  }
  buildings->ParseServerConf(fileOf("{" + tables + "}"));
  EXPECT_EQ(buildings->GetData(BID_Hut)->name, "Villa");
  // Levels are positions here: three rows give 0 to 2, and asking for 5 gives the last one.
  EXPECT_EQ(buildings->GetMaxLevel(BID_Hut), 2);
  EXPECT_EQ(buildings->GetUpgradeData(BID_Hut, 5)->buildCost, 3);
  EXPECT_EQ(buildings->GetData(BID_Tavern), nullptr);
}

TEST(Language, IsThePlayersOrThatOfTheSite) {
  const auto chosen = [](int site) {
    AssetsHelper::Instance()->SvConfig()->platformCf.site_id = PlatformConfig::SITE_ID(site);
    return Conf::LangConfManager::CurrentLanguage();
  };
  // The device speaks German, yet the site decides as long as the player has chosen nothing.
  DeviceInfo::get().language = DeviceLanguage::German;
  EXPECT_EQ(chosen(100), LANGUAGE_RUSSIA);
  EXPECT_EQ(chosen(601), LANGUAGE_ENGLISH);
  // A stored choice goes before the site: 100 gave Russian above and gives English now.
  Settings::set("language", 2);
  EXPECT_EQ(chosen(100), LANGUAGE_ENGLISH);
  Settings::set("language", -3);
  EXPECT_EQ(chosen(100), LANGUAGE_BRAZIL);
}

// A table is downloaded again when its version, its digest or its file has changed.
TEST(KeyIndex, KnowsWhatIsOutOfDate) {
  Conf::AConf::SetChannelFolder("cld_7_7");
  const std::string file = Files::data() + "/cld_7_7/t.quv";
  auto* const index = Conf::ConfKeysManager::Instance();
  // Publishes an index with the single table "t", so that each step below changes one thing.
  const auto publish = [&](const std::string& md5, int version) {
    index->ParseServerConf(
        fileOf(fmt::format(R"([{{"key":"t","url":"u","md5":"{}","ver":{}}}])", md5, version)));
  };
  Files::write(file, "rows");
  const std::string md5 = codec::md5Text("rows");
  publish(md5, 1);
  EXPECT_TRUE(index->IsAssetNeedUpdata("t", md5)) << "no former index lists it";
  // Saving makes this index the former one that later ones are compared with.
  index->SaveKeysToFile(nullptr);
  EXPECT_FALSE(index->IsAssetNeedUpdata("t", md5));
  EXPECT_TRUE(index->IsAssetNeedUpdata("t", codec::md5Text("other rows")));
  // The digest is compared letter by letter, so capitals already count as a change.
  publish(text::upper(md5), 1);
  EXPECT_TRUE(index->IsAssetNeedUpdata("t", md5));
  publish(md5, 2);
  EXPECT_TRUE(index->IsAssetNeedUpdata("t", md5));
  // Back to what was saved, so only the missing file can be the reason below.
  publish(md5, 1);
  Files::remove(file);
  EXPECT_TRUE(index->IsAssetNeedUpdata("t", md5));
  EXPECT_EQ(index->GetUrl("unknown"), "");
}

TEST(FeatureSwitches, OutliveTheClearingAwayOfAssets) {
  // The 7 is set only on the object in memory, so an asset loaded anew would not have it.
  QuvData::ZVControlCenterAssets::Instance()->fnHeroSoul = 7;
  Asset::unloadUnused();  // as after each battle
  EXPECT_EQ(QuvData::ZVControlCenterAssets::Instance()->fnHeroSoul, 7);
}

}  // namespace lookups_test
