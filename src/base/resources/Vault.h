// Holds part of what raids took, until the player collects it. The amount itself is kept in the
// record of the player whose base is shown. It cannot be damaged.
#pragma once

#include "game/buildings/QELBuilding.h"

class CollectResource;

class Vault : public QELBuilding {
 public:
  void onWake() override;
  void Clear() override;
  void InitWithPredefinedData() override;
  void StateAttacked(AttackMsg* /*message*/) override {}
  QELBuilding::OperateList OperateCodes() override;

  void Collect();
  Resource storageResource() const { return mStorageResource; }
  int totalStorageCapacity() const { return mTotalStorageCapacity; }
  float returnRate() const { return mReturnRate; }
  int curStorageCapacity() const;
  int curFreeCapacity() const { return mTotalStorageCapacity - curStorageCapacity(); }
  bool isFull() const { return curFreeCapacity() == 0; }
  bool isEmpty() const { return curStorageCapacity() == 0; }

 private:
  Resource mStorageResource = RESOURCE_Gold;
  int mTotalStorageCapacity = 0;
  float mReturnRate = 0;  // share of the loot that comes back
  Ref<CollectResource> mCollectUI;
  DESCRIBED(Vault)
};
