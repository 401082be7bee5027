// Troops at home walk about in their camp.
#include "base/training/MilitaryCamp.h"
#include "battle/units/ArmyData.h"
#include "tests/battle/Battlefield.h"

namespace {

TEST_F(BaseWithTables, TroopsStrollInTheirCamp) {
  const Ref<QELBuilding> camp = build(BID_MilitaryCamp, {20, 20});
  for (const QELObjectID id : {AID_Footman, AID_Archer, AID_Cavalry, AID_Titan, AID_Griffin}) {
    dynamic_cast<MilitaryCamp&>(*camp).CreateArmy(id, {70, 70});
  }
  std::map<Army*, std::set<std::pair<int, int>>> visited;
  const auto troops = QELCamera::instance()->activeSceneManager()->GetArmyList();
  ASSERT_EQ(troops.size(), 5u);
  for (int i = 0; i < 60; ++i) {
    FrameLoop::frame(0.3);
    for (const auto& troop : troops) {
      const Vec3 place = troop->node().position();
      visited[dynamic_cast<Army*>(troop.get())].insert({int(place.x * 2), int(place.z * 2)});
      EXPECT_LT((place - camp->node().position()).length(), 5);
    }
    if (i == 20) picture("camp");
  }
  for (const auto& [troop, places] : visited) {
    EXPECT_GT(places.size(), 3u) << enumText(troop->objectID);
  }
}

}  // namespace
