// How missions advance and what their rows say; the hole in the tutorial's shade.
#include <gtest/gtest.h>

#include "core/json/RuntimeJSON.h"
#include "engine/object/Node.h"
#include "net/requests/ZVSnsData.h"
#include "tutorial/QelPickMissionEvent.h"
#include "tutorial/QelTutorialConfManager.h"
#include "tutorial/QelTutorialData.h"
#include "tutorial/QelTutorialManager.h"
#include "tutorial/TutMask.h"

using namespace QelTut;

// The first reward has an icon but no number and is left out; each of the others gives two texts,
// its icon and "x" with its number.
TEST(MissionRules, RowsTellRewardsAndTarget) {
  QelTutorialConf row;
  row.reward_icon_1 = "Gold";
  row.reward_icon_2 = "Food";
  row.reward_num_2 = 5;
  row.reward_icon_3 = "Gem";
  row.reward_num_3 = 2;
  row.args_1 = "BID_Farm";
  EXPECT_EQ(row.Rewards(), (std::vector<std::string>{"Food", "x5", "Gem", "x2"}));
  // The name of the building in args_1 is turned into its number, 3 for the farm.
  EXPECT_EQ(row.TargetId(), 3);
}

// Feeds three scores to the same missions: 300 counts as it is, the fall to 280 leaves 300
// standing, and 320 raises it again.
TEST(MissionRules, PointsAreNeverTakenBack) {
  const auto row = std::make_shared<QelTutorialConf>();
  row->id = "points";
  row->category = "PVP";
  row->complete_val = 1000;
  // The one row has to be in place before a score is set, since the scores are meant for missions
  // of its category. Its goal of 1000 stays out of reach of all three.
  QelTutorialConfManager::Instance()->cnf_client_tutorials = {row};
  QelTutorialData missions;
  for (const auto& [score, progress] : {std::pair(300, 300), {280, 300}, {320, 320}}) {
    missions.SetPvpMission(score);
    EXPECT_EQ(missions.FindMission("points")->progress, progress);
  }
}

// Scripts may ask for them anew.
TEST(MissionRules, AnAnswerBringsThemToTheManager) {
  auto* const manager = QelTutorialManager::Instance();
  int heard = 0;
  // The listener counts what arrives. The answer below belongs to a request made apart from the
  // manager, and still has to reach it.
  manager->LoadTutorialData(nullptr, {Owner::always(), [&](const auto&) { ++heard; }});
  const auto request = std::make_shared<QelGetTutorialDataEvent>();
  // The answer is filled in by hand and OnReceived called directly, so no backend is needed.
  request->snsData->recvData =
      VqJson::RuntimeJSON::jsonDecode(R"({"missions": [{"id": "farms", "progress": 2}]})")
          .as<std::shared_ptr<JsonMap>>();
  request->OnReceived();
  EXPECT_EQ(heard, 1);
  ASSERT_TRUE(manager->Data());
  EXPECT_EQ(manager->Data()->FindMission("farms")->progress, 2);
  // Takes the listener away again: it refers to the local counter, and the manager outlives this
  // test.
  manager->LoadTutorialData(nullptr, nullptr);
}

TEST(TutorialShade, LeavesAHole) {
  const auto shade = Node::createTemplate("shade");
  auto* const mask = shade->add<TutMask>();
  for (Ref<Node>* const panel : {&mask->m_Left, &mask->m_Right, &mask->m_Top, &mask->m_Bottom}) {
    *panel = Node::create("panel", shade.get());
  }
  // A hole of 40 by 20 around (100, 50). The shade moves to its middle, and the panels begin half
  // a width (20) and half a height (10) away from there.
  mask->UpdateMask(100, 50, 40, 20);
  EXPECT_EQ(shade->localPosition(), (Vec3{100, 50, 0}));
  EXPECT_EQ(mask->m_Left->localPosition(), (Vec3{-20, 0, 0}));
  EXPECT_EQ(mask->m_Right->localPosition(), (Vec3{20, 0, 0}));
  EXPECT_EQ(mask->m_Top->localPosition(), (Vec3{0, 10, 0}));
  EXPECT_EQ(mask->m_Bottom->localPosition(), (Vec3{0, -10, 0}));
  // The upper panel is 10 wider than the hole of 40, and high enough to reach past the edge of the
  // display.
  EXPECT_EQ(mask->m_Top->localScale(), (Vec3{50, 9999, 1}));
}
