// The queue that all barracks share: its order, what happens while the player is away, and camps
// that are full.
#include "base/training/IntegratedTrainingData.h"
#include "base_ui/shared_training/IntegratedTrainingManager.h"
#include "base_ui/training/TrainingInfoUI.h"
#include "config/core/GameplayConfManager.h"
#include "config/units/AvatarConf.h"
#include "net/requests/ZVSnsProxy.h"
#include "tests/game/Base.h"

namespace {

// Tests the training queue with a clock set by hand and a single camp that holds two. The fixture
// gives the manager a fresh queue, which the cases then read directly, while units are added and
// finished through the manager. Workers and archers take 60 seconds each. The manager is a
// singleton, so every case has to load its own queue into it.
struct TrainingQueue : Base {
  IntegratedTrainingManager& manager = *IntegratedTrainingManager::Instance();
  std::shared_ptr<QuvData::IntegratedTrainingData> queue =
      std::make_shared<QuvData::IntegratedTrainingData>();
  Ref<MilitaryCamp> camp;  // with room for two

  TrainingQueue() {
    levels(*tables.militaryCamp, 1,
           [](Conf::MilitaryCampUpgradeConf& row, int) { row.housingSpace = 2; });
    camp = &put<MilitaryCamp>(BID_MilitaryCamp, 1, {20, 20});
    Conf::GameplayConfManager::Instance()->ParseServerConf(
        ZVSnsProxy::CompressString(R"([{"key": "IntegratedTraining", "data": "1"}])"));
    for (const QELObjectID kind : {AID_Worker, AID_Archer}) {
      const auto time = std::make_shared<Conf::TrainingTimeConf>();
      time->avatar_id = kind;
      time->barrack_num = 1;
      time->training_time = 60;
      Conf::AvatarConfManager::Instance()->cnf_client_avatar_training_times.push_back(time);
    }
    manager.LoadTrainingData(queue);
    // The free places are worked out from the camps that stand, so this follows after the camp has
    // been put.
    queue->CalculateSoldierSpaces();
  }
  // Writes the queue as text, one letter and a number for each entry.
  std::string order() const {
    std::string text;
    for (const auto& entry : queue->trainList) {
      text += fmt::format("{}{}", entry->avatar_id == AID_Archer ? "A" : "W", entry->num());
    }
    return text;
  }
  int housed() const {
    int count = 0;
    for (const auto& entry : camp->militaryList()) count += entry->num();
    return count;
  }
  void train(int archers) {
    for (int i = 0; i < archers; ++i) manager.AddArmyToTrainList(AID_Archer);
  }
};

TEST_F(TrainingQueue, IsNotNeededToTellHowLongATroopTakes) {
  Conf::AvatarConf troop;
  troop.id = AID_Archer;
  troop.trainingTime = 25;
  // Without a queue the troop's own 25 seconds count, not the 60 from the table of training times.
  manager.LoadTrainingData(std::shared_ptr<QuvData::IntegratedTrainingData>());
  EXPECT_EQ(TrainingInfoUI::TrainingTimeOf(troop), 25);
}

TEST_F(TrainingQueue, KeepsTheOrderAndTheRunningUnit) {
  for (const int kind : {AID_Archer, AID_Archer, AID_Worker, AID_Archer}) {
    manager.AddArmyToTrainList(kind);
  }
  // Neighbours of the same kind share an entry, but the last archer does not join the first two
  // across the worker.
  EXPECT_EQ(order(), "A2W1A1");
  EXPECT_EQ(queue->trainStartTime, start);
  SnsGlobal::instance()->SetServerTime(start + 20);
  // Takes one unit, not the whole entry. An archer remains in front, so the time already spent on
  // it stays.
  manager.RemoveTrainArmy(queue->trainList[0]);
  EXPECT_EQ(queue->trainStartTime, start) << "the running one goes on";
  manager.RemoveTrainArmy(queue->trainList[0]);
  EXPECT_EQ(order(), "W1A1");
  EXPECT_EQ(queue->trainStartTime, start + 20) << "the next kind begins anew";
}

TEST_F(TrainingQueue, CatchesUpWithTheTimeAway) {
  train(5);
  SnsGlobal::instance()->SetServerTime(start + 150);
  manager.IntegratedTrainOffline();
  // Two of five are done after 120 seconds, and the third keeps the rest.
  EXPECT_EQ(order(), "A3");
  EXPECT_EQ(queue->trainStartTime, start + 120) << "30 of 60 seconds are over";
  EXPECT_EQ(housed(), 2);
}

TEST_F(TrainingQueue, FinishesWhatItPrices) {
  train(3);
  manager.UpdateTraining();
  // The third archer would find no place, so its 60 seconds are not priced, and it is not finished
  // below either.
  EXPECT_EQ(manager.GetCampQueueTrainTime(), 120) << "two fit into the camp";
  manager.TrainFinishNow();
  EXPECT_EQ(housed(), 2);
  EXPECT_EQ(order(), "A1");
}

TEST_F(TrainingQueue, WhoeverFindsNoRoomWaits) {
  train(3);
  SnsGlobal::instance()->SetServerTime(start + 200);
  manager.IntegratedTrainOffline();
  // Three are done after 180 seconds, but the camp takes two.
  ASSERT_EQ(queue->completeTrainList.size(), 1u);
  home().DestroyArmy(AID_Archer);
  // The place that was freed has to be counted before the waiting archer can move in.
  queue->CalculateSoldierSpaces();
  manager.AddCompleteArmyToCamp();
  EXPECT_EQ(housed(), 2);
  EXPECT_TRUE(queue->completeTrainList.empty());
}

}  // namespace
