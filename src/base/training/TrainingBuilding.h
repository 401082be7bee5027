// The base of buildings that train troops one after another from a queue of their own. Server time
// runs the queue: what the player missed is made up for when the base is shown again. A finished
// troop moves into a camp; while no camp has room it waits, and the queue with it.
//
// With the shared queue of all barracks (IntegratedTrainingManager) this one stays empty.
#pragma once

#include "base/training/IUnitQueue.h"
#include "game/buildings/QELBuilding.h"

class OperateHint;
class Particles;
enum QELObjectID : int;
enum class QELBarrackType : int;
struct BarracksData;
namespace Conf {
struct AvatarConf;
}

// How a finished troop appears: it walks out of the building, or stands in the camp already.
enum class TrainingBuilding_TrainState : int { Online = 0, Offline = 1 };

class TrainingBuilding : public QELBuilding, public IUnitQueue {
 public:
  using TrainState = TrainingBuilding_TrainState;

  Ref<Particles> accParticle;  // while a boost runs

  void onWake() override;
  void Clear() override;
  using QELBuilding::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void Reset() override;
  void ConfirmBuild() override;
  void Upgrade() override;
  void CompleteUpgrade() override;
  void CancelUpgrade() override;
  void Select() override;
  void UnSelect() override;
  void SetAccState(bool on) override;
  void onFrame() override;

  int totalTime() const override { return 0; }
  int curUnitNum() const override { return 0; }  // in housing space
  virtual void UpdateLists();                    // of what can be trained

  // Who calls these has already charged, or refunds afterwards.
  void Train(int avatarID);
  bool CancelTrain(int avatarID);  // false when none was queued
  void TrainFinishNow();
  void CompleteTrain();     // the first of the queue
  void CheckTrainBuffer();  // camps have more room
  int GetTrainingTime(const Conf::AvatarConf& army, int startTime) const;

  Ref<TrainingBar> trainingBar() const override { return mTrainingBar; }
  int unitProduction() const { return mUnitProduction; }
  const std::shared_ptr<BarracksData>& trainingBuildingData() const {
    return mTrainingBuildingData;
  }
  const std::vector<QELObjectID>& availableList() const override { return mAvailableList; }
  const std::vector<QELObjectID>& unavailableList() const override { return mUnavailableList; }
  MapPos birthPoint() const;

 protected:
  void Postpone(int seconds) override;
  // Of the troops of that kind.
  void ListTroops(QELBarrackType kind);
  int SumOfQueue(QELBarrackType kind, int Conf::AvatarConf::*each) const;
  int LeftTimeOfQueue(QELBarrackType kind) const;

  bool PlaceFirst(TrainState state);
  void StopShowing();
  void ShowWork(bool works);
  void StartTrain(int leftTime, bool force);
  void TrainOffline();
  void ContinueTrain();  // after an upgrade
  void RefreshAccLeftTime();
  void ShowOperateHint();

  std::shared_ptr<BarracksData> mTrainingBuildingData;  // the building's record
  Ref<TrainingBar> mTrainingBar;
  Ref<OperateHint> mOperateHint;
  QELObjectID mCurTrainID = QELObjectID(-1);  // in training
  int mUnitProduction = 0;                    // of its level
  std::vector<QELObjectID> mAvailableList;
  std::vector<QELObjectID> mUnavailableList;
  bool mLastAccState = false;  // the boost is shown
  DESCRIBED(TrainingBuilding)
};
