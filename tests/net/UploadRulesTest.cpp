/*
 * Checks the rules that decide which spending is uploaded at once: they must be present in the
 * loaded asset, and DataAsyncHelper must compare action, resource and amount with them. The second
 * test puts a single rule into the asset before Init, then reads each decision from the command
 * timer of a session made for that case alone.
 */
#include <gtest/gtest.h>

#include "engine/object/Node.h"
#include "engine/store/Resources.h"
#include "net/session/DataAsyncHelper.h"
#include "net/session/SnsGameManager.h"

using ZVTools::DataAsyncAssets;
using ZVTools::DataAsyncHelper;
using Where = StatisticsLog::USE_RESOURCE_WHERE_LIST;

TEST(UploadRules, ComeWithTheProgram) {
  const DataAsyncAssets* rules = Resources::load<DataAsyncAssets>("DataAsyncAssets");
  ASSERT_TRUE(rules);
  ASSERT_FALSE(rules->cmds.empty());
  for (const ZVTools::DataAsyncConf& rule : rules->cmds) EXPECT_GT(rule.num, 0);
  EXPECT_EQ(rules->cmds.back().cmd, Where::AccelerateUpgrade);
  EXPECT_EQ(rules->cmds.back().res, RESOURCE_Diamond);
}

TEST(UploadRules, LetValuableActionsUploadAtOnce) {
  DataAsyncHelper& helper = *DataAsyncHelper::Instance();
  helper.CheckCmd(Where::AccelerateArmy, RESOURCE_Gold, 100);  // no rules, no session
  Resources::load<DataAsyncAssets>("DataAsyncAssets")->cmds = {
      {Where::AccelerateArmy, RESOURCE_Gold, 100}};
  helper.Init();
  const struct {
    Where action;
    Resource resource;
    int amount;
    bool uploads;
  } cases[] = {{Where::AccelerateArmy, RESOURCE_Gold, 99, false},
               {Where::AccelerateArmy, RESOURCE_Food, 100, false},
               {Where::Research, RESOURCE_Gold, 100, false},
               {Where::AccelerateArmy, RESOURCE_Gold, 150, true}};
  // Each of the first three rows misses the rule in one point: 99 is below 100, then the resource
  // differs, then the action. With 150 all three points fit, so no time is left on the timer.
  for (const auto& [action, resource, amount, uploads] : cases) {
    Node* scene = Node::create("scene");
    const auto* session = scene->add<SnsGameManager>();
    helper.CheckCmd(action, resource, amount);
    EXPECT_EQ(session->LeftCmdTime() <= 0, uploads) << amount;
    scene->destroyNow();
  }
}
