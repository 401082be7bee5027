// Makes spells, one after another from a queue, and keeps them until a battle uses them. Server
// time runs the queue: what the player missed is made up for when the base is shown again.
#pragma once

#include "base/training/IUnitQueue.h"
#include "game/buildings/QELBuilding.h"

class OperateHint;
class Sprite2D;
enum QELObjectID : int;
struct AlchemyData;
struct ArmyData;
namespace Conf {
struct MagicBaseConf;
}

class AlchemyFactory : public QELBuilding, public IUnitQueue {
 public:
  using ArmyList = std::vector<std::shared_ptr<ArmyData>>;

  static constexpr float sTrainingBarOffy = 1.3f;  // how much lower the bar is during an upgrade
  static bool& sContinualWhenUpgrade();            // work goes on during an upgrade; it does

  // The effect of the spell that is in the making.
  Ref<Node> mCrystalRoot;
  Ref<Sprite2D> mCrystalSp;
  Ref<Node> mCfxms;

  void Clear() override;
  void InitWithPredefinedData() override;
  using QELBuilding::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void StateDestory(int senderID) override;
  void StateReplayDestroy(QELMessage* message) override;
  void Reset() override;
  void StateUpgrade() override;
  void ConfirmBuild() override;
  void Upgrade() override;
  void Postpone(int seconds) override;
  void CompleteUpgrade() override;
  void CancelUpgrade() override;
  void Select() override;
  void UnSelect() override;
  QELBuilding::OperateList OperateCodes() override;
  void onFrame() override;

  const ArmyList& AlchemyList() const;  // finished spells
  const std::vector<QELObjectID>& availableList() const override { return mAvailableList; }
  const std::vector<QELObjectID>& unavailableList() const override { return mUnavailableList; }
  Ref<TrainingBar> trainingBar() const override { return mTrainingBar; }
  int housingSpace() const { return mHousingSpace; }
  int curHoursed() const;  // finished ones
  int CompleteUnitNum() const { return curHoursed(); }
  int curUnitNum() const override;  // each takes one place
  int totalTime() const override;

  // Who calls these has already charged, or refunds afterwards.
  bool IsArmyFull(int objectID, const Conf::MagicBaseConf& magic);  // and tells the player
  void Train(int objectID);
  bool CancelTrain(int objectID);  // false when none was queued
  void TrainFinishNow();
  bool DestroyMagic(int objectID);  // takes a finished one

 private:
  void UpdateLists();
  void StopShowing();  // what is in the making
  void StartTraining(const std::shared_ptr<ArmyData>& entry, int left);
  void CompleteAlchemy(int objectID, bool remove);
  void TrainOffline();
  void ContinueTrain();  // after an upgrade
  void ShowTrainingEffect(int objectID);
  void HideTrainingEffect();
  void ShowOperateHint();

  std::shared_ptr<AlchemyData> mSvData;  // the building's record
  Ref<TrainingBar> mTrainingBar;
  Ref<OperateHint> mOperateHint;
  std::vector<QELObjectID> mAvailableList, mUnavailableList;  // by its level
  int mHousingSpace = 0;
  QELObjectID mCurTrainID = QELObjectID(-1);  // in the making
  float frameTime = 0;                        // since the last look at the queue
  DESCRIBED(AlchemyFactory)
};
