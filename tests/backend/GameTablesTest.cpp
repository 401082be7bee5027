// The tables of the sample data, as the game's own managers read them.
#include <gtest/gtest.h>

#include "boot/ServerConfig.h"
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
#include "config/modes/DungeonConfManager.h"
#include "config/modes/FormulaConfManager.h"
#include "config/shop/ShopItemConfManager.h"
#include "config/units/ArmoyTalentConfManager.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "config/units/HeroConfManager.h"
#include "config/units/HeroSkillConfManager.h"
#include "config/units/MagicConfManager.h"
#include "engine/object/Node.h"
#include "game/PlayerManager.h"
#include "game/QELObjectID.h"
#include "net/AssetsHelper.h"
#include "net/ZVSnsConfig.h"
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
         Conf::DungeonConfManager>();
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

}  // namespace game_tables_test
