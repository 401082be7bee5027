// The tables that the server on this machine publishes, as a login loads them.
#include <gtest/gtest.h>

#include "boot/ServerConfig.h"
#include "config/core/AConf.h"
#include "config/core/ConfManagerFactory.h"
#include "engine/object/Node.h"
#include "game/PlayerManager.h"
#include "net/AssetsHelper.h"
#include "net/ZVSnsConfig.h"
#include "tests/backend/RunningBackend.h"

namespace published_tables_test {

class PublishedTables : public testing::Test {
 protected:
  static void SetUpTestSuite() { backend = std::make_unique<RunningBackend>(); }
  static void TearDownTestSuite() { backend = nullptr; }
  void SetUp() override {
    Node::create("Players")->add<PlayerManager>();
    AssetsHelper::Instance()->SvConfig()->gameConfigUrl =
        backend->address("load_config_new.php?key=keys");
    ZVSnsConfig::Instance()->useHash = false;
    Conf::AConf::SetChannelFolder("cld_1_1");
  }
  static inline std::unique_ptr<RunningBackend> backend;
};

TEST_F(PublishedTables, AllLoad) {
  for (Conf::AConf* manager : Conf::ConfManagerFactory::Instance()->Managers()) {
    int completions = 0;
    manager->LoadAssets(nullptr, {Owner::always(), [&] { ++completions; }});
    EXPECT_TRUE(FrameLoop::runUntil([&] { return completions > 0; }));
    EXPECT_EQ(completions, 1);
    EXPECT_EQ(manager->LoadError(), "");
  }
}

}  // namespace published_tables_test
