// Troops at home walk about in their camp.
#include "base/training/MilitaryCamp.h"
#include "battle/units/ArmyData.h"
#include "config/units/AvatarConf.h"
#include "engine/draw/Sprite2D.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "tests/battle/Battlefield.h"

namespace {

TEST_F(BaseWithTables, TroopsStrollInTheirCamp) {
  const Ref<QELBuilding> camp = build(BID_MilitaryCamp, {20, 20});
  for (const QELObjectID id : {AID_Footman, AID_Archer, AID_Cavalry, AID_Titan, AID_Griffin}) {
    dynamic_cast<MilitaryCamp&>(*camp).CreateArmy(id, {70, 70});
  }
  std::map<Army*, std::set<std::pair<int, int>>> visited;
  const auto troops = QELCamera::ActiveScene()->GetArmyList();
  ASSERT_EQ(troops.size(), 5u);
  // 60 frames of 0.3 make 18 seconds of strolling.
  for (int i = 0; i < 60; ++i) {
    FrameLoop::frame(0.3);
    for (const auto& troop : troops) {
      const Vec3 place = troop->node().position();
      // Sorts the places into squares of half a unit: 10.4 falls into 20 and 10.6 into 21. A troop
      // that only trembles on the spot stays in a few of them, which the count below would show.
      visited[dynamic_cast<Army*>(troop.get())].insert({int(place.x * 2), int(place.z * 2)});
      EXPECT_LT((place - camp->node().position()).length(), 5);
    }
    if (i == 20) picture("camp");
  }
  for (const auto& [troop, places] : visited) {
    EXPECT_GT(places.size(), 3u) << enumText(troop->objectID);
  }
}

TEST_F(BaseWithTables, ShadowsLieOnTheGroundAndTheBestTroopsShine) {
  const Army& griffin = deploy(AID_Griffin, {70, 70});
  EXPECT_GT(griffin.node().position().y, 1);
  // The shadow stays on the ground although the griffin flies more than 1 above it.
  EXPECT_NEAR(griffin.SP_shadow->node().position().y, 0, 0.01);
  EXPECT_EQ(griffin.SP_shadow->picture, "Shadow");
  const auto conf = Conf::AvatarConfManager::Instance()->GetConf(AID_Footman);
  // One row for each level, so the number of rows is the highest level.
  const int best = static_cast<int>(conf->upgradeData.size());
  EXPECT_EQ(deploy(AID_Footman, {70, 70}, best).SP_shadow->picture, "NPCShine");
}

}  // namespace
