// Gold mines and farms. Nothing is counted while they work: what waits in one follows from the time
// since it was last emptied, its rate, the boosts and the heroes, up to what it holds. Raids take
// from what waits.
#pragma once

#include "game/buildings/QELBuilding.h"

class CollectResource;
class CollectorRobComponent;
struct ResourceCollectorData;

class ResourceCollector : public QELBuilding {
 public:
  void onWake() override;
  void onDestroy() override;
  void Clear() override;
  void InitWithPredefinedData() override;
  using QELBuilding::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  Vec3 GetAttackPosition(QELObject* attacker, const MapPos& start) override;
  void StateAttacked(AttackMsg* message) override;
  void Reset() override;
  void ConfirmBuild() override;
  void Upgrade() override;
  void CompleteUpgrade() override;
  void Select() override;
  void UnSelect() override;
  void CompleteMove() override;
  std::shared_ptr<Conf::AccelerateData> AccData() const override;
  QELBuilding::OperateList OperateCodes() override;
  void ReplacedBuildPosition() override;
  void onFrame() override;

  void Collect();
  void AutoCollect();  // when it is selected
  // Called by the state machine.
  void StateProduce();
  void StateProducing();

  Resource collectResource() const { return mCollectResource; }
  int curCapacity() const { return mCurCapacity; }
  int totalCapacity() const { return mTotalCapacity; }
  int productionRate() const { return mProductionRate; }
  int productionRateMax() const { return mProductionRateMax; }
  float productionScale() const { return mProductionScale; }
  Ref<CollectorRobComponent> robComponent() const { return mRobComponent; }
  void robComponent(const Ref<CollectorRobComponent>& rob) { mRobComponent = rob; }

 protected:
  void UpdateResourceCount();
  void RefreshProduction();  // a boost has begun or ended

  std::shared_ptr<ResourceCollectorData> mRCData;  // the building's record
  Resource mCollectResource = RESOURCE_Gold;
  int mTotalCapacity = 0;
  int mCurCapacity = 0;                             // what waits
  int mIconLimit = 0;                               // from which on the icon shows
  int mProductionRate = 0, mProductionRateMax = 0;  // an hour: now, and on the last level
  float mProductionScale = 0;                       // with the boost
  int mCurTime = 0;                                 // server time of the last count
  Ref<CollectResource> mCollectUI;
  Ref<CollectorRobComponent> mRobComponent;  // in battles

 private:
  void ShowFill(int level);  // 0 to 2
  void TakeOut();
  DESCRIBED(ResourceCollector)
};
