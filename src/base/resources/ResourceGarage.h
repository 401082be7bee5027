// Storages. How much the player can own follows from all of them and the town centre. What the
// player owns is shown lying in them, and can be robbed there; the scene manager spreads it.
#pragma once

#include "game/buildings/QELBuilding.h"

class GarageRobComponent;

class ResourceGarage : public QELBuilding {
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
  void CompleteUpgrade() override;
  void CompleteMove() override;
  QELBuilding::OperateList OperateCodes() override;
  void ReplacedBuildPosition() override;

  Resource storageResource() const { return mStorageResource; }
  int totalStorageCapacity() const { return mTotalStorageCapacity; }
  int capacityByNow() const;  // also when it was finished while its owner fights
  int curStorageCapacity() const { return mCurStorageCapacity; }
  void curStorageCapacity(int amount);  // within what it holds
  bool isFull() const { return mCurStorageCapacity == mTotalStorageCapacity; }
  bool isEmpty() const { return mCurStorageCapacity == 0; }
  Ref<GarageRobComponent> robComponent() const { return mRobComponent; }
  void robComponent(const Ref<GarageRobComponent>& rob) { mRobComponent = rob; }

 protected:
  void UpdateStorageLevel();  // the look: up to a third, up to two thirds, more

  Resource mStorageResource = RESOURCE_Gold;
  int mTotalStorageCapacity = 0, mCurStorageCapacity = 0;
  Ref<GarageRobComponent> mRobComponent;  // in battles
  DESCRIBED(ResourceGarage)
};

class GoldStorage : public ResourceGarage {
 public:
  void CompleteUpgrade() override;
  DESCRIBED(GoldStorage)
};

class Barn : public ResourceGarage {
 public:
  void CompleteUpgrade() override;
  DESCRIBED(Barn)
};

class IronStorage : public ResourceGarage {
 public:
  DESCRIBED(IronStorage)
};
