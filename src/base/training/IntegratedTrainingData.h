// The queue in which all barracks train together, as the server keeps it, and what follows for it
// from the player's base: which troops can be trained, how fast, and how much room there is. The
// IntegratedTrainingManager runs it.
#pragma once

#include "core/json/JsonValue.h"
#include "core/patterns/QelObserverProxy.h"
#include "game/map/MapPos.h"

class QELBuilding;
enum QELObjectID : int;
enum class TrainingBuilding_TrainState : int;
struct ArmyData;
namespace Conf {
struct AccelerateData;
struct AvatarConf;
}  // namespace Conf

namespace QuvData {

// How one kind of troop is trained: by how many buildings, and thus how fast.
struct IntegratedTrainingData_CArmyRef {
  int barrackCount = 0;
  std::shared_ptr<Conf::AvatarConf> armyCfg;

  void CalculateTrainingTime();
  int TrainingTime();  // seconds for one

 private:
  int mTrainingTime = -1;  // not yet known
  DESCRIBED(IntegratedTrainingData_CArmyRef)
};

struct IntegratedTrainingData {
  using CArmyRef = IntegratedTrainingData_CArmyRef;
  using ArmyList = std::vector<std::shared_ptr<ArmyData>>;
  using Buildings = std::vector<Ref<QELBuilding>>;

  int trainStartTime = 0;       // server time at which the first of the queue began
  ArmyList trainList;           // the queue; neighbours differ in kind
  ArmyList completeTrainList;   // finished, and without room in the camps
  ArmyList camp_military_list;  // in the camps, when these share one list
  std::shared_ptr<Conf::AccelerateData> acc_data;

  // In housing space: the queue with what waits, and the most that it may take.
  int trainingSpacing = 0, trainingTotalSpacing = 0;
  // Where troops of either kind of building appear.
  MapPos normalBirthPoint = MapPos::Null(), darkBirthPoint = MapPos::Null();
  std::vector<QELObjectID> mAvailableList, mUnavailableList;
  Dictionary<QELObjectID, std::shared_ptr<CArmyRef>> sBarrackCounts;

  const std::shared_ptr<Gof::QelObserverProxy>& Observer();
  void Notify();
  bool IsDirty() const { return mIsDirty; }  // changed since the last upload
  void IsDirty(bool dirty) { mIsDirty = dirty; }
  int OccupiedCampSpacing() const;
  int TotalCampSpacing() const;
  std::shared_ptr<JsonMap> UploadServerHastable();  // none unless it is dirty, which it then is not
  int GetAccRatio(int curTime) const;

  void InitRuntimeDatas();
  void InitTrainingSettings();
  void CalculateBarrackCounts();
  void CalculateMilitaryCampSpace();
  void CalculateTrainingSpace();
  void CalculateSoldierSpaces();  // both; after each change of the camps or the queue
  int GetAvailableBarracks(const Buildings& buildings, const Conf::AvatarConf& army) const;
  int GetAvailableBarracks(const Conf::AvatarConf& army) const;
  std::shared_ptr<CArmyRef> GetCArmyConf(int objectID);

  bool AddArmyDataToCamp(const std::shared_ptr<ArmyData>& entry, const MapPos& birthPos,
                         TrainingBuilding_TrainState state);
  bool SetCampList(const ArmyData& entry, int change);
  void RemoveArmyDataFromCamp(int objectID);

 private:
  std::shared_ptr<Gof::QelObserverProxy> mObserver;
  int mOccupiedCampSpacing = 0, mTotalCampSpacing = 0;  // when camps have their own lists
  bool mIsDirty = false;
  DESCRIBED(IntegratedTrainingData)
};

}  // namespace QuvData
