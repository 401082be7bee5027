// A number of troops of one kind and level, as camps, training queues, castles, rewards and waves
// hold them. Lists and screens share their entries, so they are held as std::shared_ptr.
#pragma once

struct ReinforceArmy;
namespace Gof {
class QelObserverProxy;
}

struct ArmyData {
  int avatar_id = 0;  // a QELObjectID
  int level = 0;
  int mNum = 0;
  int leftTime = 0;  // seconds that the entry in training still takes
  int leftNum = 0;   // still to be placed

  ArmyData() = default;
  ArmyData(const ArmyData& other);  // id, level and number
  explicit ArmyData(const ReinforceArmy& army);
  ArmyData& operator=(const ArmyData& other);

  int num() const { return mNum; }
  void num(int count) { mNum = count; }
  const std::shared_ptr<Gof::QelObserverProxy>& Observer();
  void Notify();

 private:
  std::shared_ptr<Gof::QelObserverProxy> mObserver;
  DESCRIBED(ArmyData)
};

struct ArmyLevel {
  int avatar_id = 0, level = 0;
  DESCRIBED(ArmyLevel)
};
