// The tables of the sample data, as the game's own managers read them.
#include <gtest/gtest.h>

#include "boot/start/ServerConfig.h"
#include "config/buildings/BarrackConf.h"
#include "config/buildings/BuildingConf.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/CollectorConf.h"
#include "config/buildings/DecorationNaturalConfManager.h"
#include "config/buildings/ProductiveConfManager.h"
#include "config/buildings/RobResourceLimitConfManager.h"
#include "config/buildings/TownCenterConf.h"
#include "config/buildings/TownLimitedConfManager.h"
#include "config/core/ConfKeysManager.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/core/GameplayConfManager.h"
#include "config/modes/ChallengeConfManager.h"
#include "config/modes/DungeonConfManager.h"
#include "config/modes/EWarConfManager.h"
#include "config/modes/FormulaConfManager.h"
#include "config/modes/UnrealConfManager.h"
#include "config/shop/ShopItemConfManager.h"
#include "config/units/ArmoyTalentConfManager.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "config/units/HeroConfManager.h"
#include "config/units/HeroItemConfManager.h"
#include "config/units/HeroSkillConfManager.h"
#include "config/units/MagicConfManager.h"
#include "engine/object/Node.h"
#include "engine/store/Json.h"
#include "game/layouts/BasePlan.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerManager.h"
#include "net/requests/AssetsHelper.h"
#include "net/requests/ZVSnsConfig.h"
#include "tests/backend/RunningBackend.h"

namespace game_tables_test {

class GameTables : public testing::Test {
 protected:
  static void SetUpTestSuite() { backend = std::make_unique<RunningBackend>(); }
  static void TearDownTestSuite() { backend = nullptr; }
  void SetUp() override {
    Node::create("Players")->add<PlayerManager>();
    ZVSnsConfig::Instance()->useHash = false;
    AssetsHelper::Instance()->SvConfig()->gameConfigUrl =
        backend->address("load_config_new.php?key=keys");
    Conf::AConf::SetChannelFolder("cld_1_1");
    load<Conf::ConfKeysManager, Conf::GameplayConfManager, Conf::GameSettingsConfManager,
         Conf::TownLimitedConfManager, Conf::BuildingConfManager, Conf::AvatarConfManager,
         Conf::DecorationNaturalConfManager, Conf::HeroConfManager, Conf::HeroSkillConfManager,
         Conf::MagicConfManager, Conf::ArmoyTalentConfManager, Conf::RobResourceLimitConfManager,
         Conf::FormulaConfManager, Conf::ProductiveConfManager, Conf::ShopItemConfManager,
         Conf::DungeonConfManager, Conf::ChallengeConfManager, Conf::EWarConfManager,
         Conf::UnrealConfManager>();
  }

  template <class... Managers>
  static void load() {
    const auto one = [](Conf::AConf& manager) {
      bool done = false;
      manager.LoadAssets(nullptr, {Owner::always(), [&] { done = true; }});
      ASSERT_TRUE(FrameLoop::runUntil([&] { return done; }));
      EXPECT_EQ(manager.LoadError(), "");
    };
    (one(*Managers::Instance()), ...);
  }

  static inline std::unique_ptr<RunningBackend> backend;
  Conf::BuildingConfManager& buildings = *Conf::BuildingConfManager::Instance();
  Conf::TownLimitedConfManager& towns = *Conf::TownLimitedConfManager::Instance();

  int allowed(QELObjectID id, int town) const {
    const auto limits = towns.GetData(id);
    return limits ? limits->allowCounts.at(town - 1)->allowCount : 0;
  }
  // What all storages of a resource hold when they are as good as the town center lets them be.
  int capacity(Resource resource, int town) const {
    const auto center = buildings.townCenter->upgradeData.at(town);
    const auto storages = [&](QELObjectID id, const Conf::StorageConf& storage) {
      const size_t best = std::min<size_t>(town + 1, storage.upgradeData.size() - 1);
      return allowed(id, town) * storage.upgradeData[best]->maxStored;
    };
    switch (resource) {
      case RESOURCE_Gold:
        return center->maxStoredGold + storages(BID_GoldStorage, *buildings.goldStorage);
      case RESOURCE_Food:
        return center->maxStoredFood + storages(BID_Barn, *buildings.barn);
      case RESOURCE_Iron:
        return storages(BID_IronStorage, *buildings.ironStorage);
      default:
        return std::numeric_limits<int>::max();
    }
  }
};

TEST_F(GameTables, EveryBuildingCanBePaidAsSoonAsItIsAllowed) {
  int steps = 0;
  for (const auto& kind : towns.townLimitedCfgs) {
    const QELObjectID id = kind->objectID;
    for (int level = 0; level < buildings.GetMaxLevel(id); ++level) {
      int town = std::max(1, buildings.GetBuildingTownLevel(id, level));
      while (town <= 10 && !allowed(id, town)) ++town;
      ASSERT_LE(town, 10) << enumText(id);
      EXPECT_LE(buildings.GetUpgradeData(id, level)->buildCost,
                capacity(buildings.GetData(id)->buildResource, town))
          << enumText(id) << " from level " << level << " at town center " << town;
      ++steps;
    }
  }
  EXPECT_GT(steps, 200);
}

// What takes iron is of no use where none can be stored.
TEST_F(GameTables, WhoeverUsesIronCanStoreIt) {
  for (const QELObjectID user : {BID_Smithy, BID_DarkOilFactory, BID_SmithTemple}) {
    for (int town = 1; town <= 10; ++town) {
      if (allowed(user, town) > 0) {
        EXPECT_GT(allowed(BID_IronStorage, town), 0) << enumText(user) << " at " << town;
      }
    }
  }
}

// While it is being built, a building is of no use.
TEST_F(GameTables, WhatIsNotBuiltYetGivesNothing) {
  for (const auto& storage : {buildings.goldStorage, buildings.barn, buildings.ironStorage}) {
    EXPECT_EQ(storage->upgradeData.at(0)->maxStored, 0);
    EXPECT_GT(storage->upgradeData.at(1)->maxStored, 0);
  }
  EXPECT_EQ(buildings.militaryCamp->upgradeData.at(0)->housingSpace, 0);
  EXPECT_EQ(buildings.arch->upgradeData.at(0)->heroHpBonus, 0);
}

// Whoever the tables describe can be called by souls, and gets stars from them.
TEST_F(GameTables, EveryHeroCanBeHad) {
  load<Conf::HeroItemConfManager>();
  auto& souls = *Conf::HeroItemConfManager::Instance();
  int heroes = 0;
  for (int id = HID_Begin; id < HID_End; ++id) {
    const auto hero = QELObjectID(id);
    if (!Conf::HeroConfManager::Instance()->GetConf(hero)) continue;
    SCOPED_TRACE(enumText(hero));
    ++heroes;
    EXPECT_TRUE(hero == HID_Mercenary || souls.GetCompoundConf(hero)) << "everybody has only him";
    const auto stars = souls.GetStarConf(hero);
    ASSERT_TRUE(stars);
    EXPECT_TRUE(souls.GetConf(stars->upgrade_cfgs.at(0)->item_code_1));
  }
  EXPECT_EQ(heroes, 10);
}

// Buildings of a plan cover just the cells that it shows as covered, and a player of its town
// center could have built them.
TEST_F(GameTables, BasesAreWhatAPlayerCouldBuild) {
  std::vector<std::string> plans = {"backend/data/new_player.txt"};
  for (const std::string folder : {"assets/data/maps/", "backend/data/maps/"})
    for (const std::string& name : Files::list(folder)) plans.push_back(folder + name);
  ASSERT_GT(plans.size(), 20u);
  for (const std::string& plan : plans) {
    SCOPED_TRACE(plan);
    const std::string drawn = *Files::read(plan);
    const std::string ground = drawn.substr(drawn.find('\n') + 1);
    std::map<QELObjectID, int> counts;
    std::set<int> covered;
    int town = 0;
    const Value layout = json::read(BasePlan::layout(drawn)).map()->get("map");
    for (const Value& record : *layout.list()) {
      const ValueMap& building = *record.map();
      const auto id = static_cast<QELObjectID>(building.get("build_type").as<int>());
      const int level = building.get("level").as<int>(), at = building.get("position").as<int>();
      ++counts[id];
      if (id == BID_TownCenter) town = level;
      int size = 0;
      if (const auto natural = Conf::DecorationNaturalConfManager::Instance()->GetNaturalData(id)) {
        size = natural->buildingWidth;
      } else {
        size = buildings.GetData(id)->buildingWidth;
        EXPECT_LE(level, buildings.GetMaxLevel(id)) << enumText(id);
      }
      for (int y = 0; y < size; ++y) {
        for (int x = 0; x < size; ++x) {
          const int cell = at + x + y * 44;
          EXPECT_TRUE(covered.insert(cell).second) << enumText(id) << " overlaps at " << cell;
          EXPECT_TRUE(x + y == 0 || ground.at(cell + cell / 44) == ':') << enumText(id) << cell;
        }
      }
    }
    EXPECT_EQ(int(covered.size()), 44 * 44 - std::ranges::count(ground, '.'));
    ASSERT_GT(town, 0);
    // Flying pets meet more towers on the Cliffs than a city of that size has.
    if (plan.ends_with("Cliffs.txt")) counts.erase(BID_AntiAirTower);
    for (const auto& [id, count] : counts) {
      if (towns.GetData(id)) {
        EXPECT_LE(count, allowed(id, town)) << enumText(id);
      }
    }
  }
}

}  // namespace game_tables_test
