/*
 * Checks that each challenge in LevelSaveData leads to a stage, a map with readable content and a
 * first reward above zero, and that maps known by fixed names are found.
 */
#include <gtest/gtest.h>

#include "engine/store/Json.h"
#include "game/layouts/LevelSaveData.h"

TEST(Campaign, EveryChallengeHasAStageABaseAndLoot) {
  const Ref<LevelSaveData> levels = LevelSaveData::Instance();
  ASSERT_GE(levels->m_Challenges.size(), 10);
  for (const auto& challenge : levels->m_Challenges) {
    SCOPED_TRACE(challenge->UniqueId());
    EXPECT_TRUE(challenge->mStage.lock());
    const auto map = challenge->mMap.lock();
    // The map is only weakly held and the next line uses it, so a lost one must end the test.
    ASSERT_TRUE(map);
    EXPECT_GT(json::read(map->m_Data).map()->get("map").list()->size(), 8u);
    ASSERT_GT(challenge->m_Rewards.size(), 0);
    EXPECT_GT(challenge->m_Rewards[0].m_Value, 0);
  }
  // The game looks for these by name.
  EXPECT_TRUE(levels->GetLegacyData("Tutorial_TutMap"));
  EXPECT_TRUE(levels->GetLegacyData("Stage5_S4M10"));
  EXPECT_TRUE(levels->FindMap("TutSelf"));
}
