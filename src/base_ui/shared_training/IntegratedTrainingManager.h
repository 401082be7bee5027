// The one training queue of all barracks, while the constant "IntegratedTraining" is above 0. Units
// finish in the order of the queue, also while the player was away, and walk to the camps; those
// that find no room there wait in a second list. The queue itself is the IntegratedTrainingData
// that the server sent; prices and resources are the screens' business.
#pragma once

#include "core/patterns/Singleton.h"

struct ArmyData;
enum class TrainingBuilding_TrainState : int;
namespace Conf {
struct AvatarConf;
}
namespace QuvData {
struct IntegratedTrainingData;
}

enum class TrainingSK : int {
  None = 0,
  Offline = 1,   // to be caught up with
  Training = 2,  // the first unit's time runs
  Done = 3       // nothing is left
};

class IntegratedTrainingManager : public Gof::Singleton<IntegratedTrainingManager> {
 public:
  using DataPtr = std::shared_ptr<QuvData::IntegratedTrainingData>;
  using ArmyPtr = std::shared_ptr<ArmyData>;
  using ArmyList = std::vector<ArmyPtr>;

  static constexpr const char* cServerKey = "trainingQueue";

  static bool IsOn();                            // or each building has a queue of its own
  const DataPtr& Data() const { return mData; }  // none before it is loaded
  void LoadTrainingData(const Delegate<void(const DataPtr&)>& onDone);  // none when it failed
  void LoadTrainingData(const DataPtr& data);
  void UploadTrainingData();

  void UpdateTraining();          // each frame at home
  void IntegratedTrainOffline();  // catches up with the time that has passed

  // Seconds. The first for a unit that starts then, with the boost that is running.
  int GetTrainingTime(const Conf::AvatarConf& army, int startTime) const;
  int GetCampQueueTrainTime() const;  // for the units that the camps still take
  int GetQueueTrainTime() const;      // for all
  bool IsArmyUnlock(int type) const;
  bool IsArmyCanTrain(int type) const;  // the queue has room for one more

  void AddArmyToTrainList(int type);
  void RemoveTrainArmy(const ArmyPtr& entry);  // one unit of it
  void TrainFinishNow();                       // the units that the camps take
  void SetCompleteArmyDataToTop(const ArmyPtr& entry);
  void AddCompleteArmyToCamp();
  void PurchaseTrainAccelerateTime(int type, const Delegate<void(int codeErr)>& onDone);
  void SetBarracksAccData();  // tells the barracks of the boost

 private:
  void CheckTrainingState();
  void CompleteTrain();
  void SetFinishedTrainingState();
  void StartTrain(int leftTime, bool force, int type);
  void PlaceUnit(const ArmyPtr& entry, TrainingBuilding_TrainState state);
  void AddArmyToCompleteList(int type);
  void AddUnit(ArmyList& list, int type);
  ArmyPtr GetArmyDataFromList(ArmyList& list, int type);  // the last run, or a new one
  void RemoveZeroTrainData(ArmyList& list);
  void AddRefreshArmyData(const ArmyPtr& entry);
  void AddMoveArmyInstruction(int action, int type, int level);
  void RefreshUis();

  DataPtr mData;
  TrainingSK mState = TrainingSK::None;
  ArmyList mUiDatas;  // entries whose number has changed since the last frame
  DataPtr mUiAlias;   // set when an entry has come or gone
  DESCRIBED(IntegratedTrainingManager)
};
