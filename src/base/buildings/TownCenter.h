// The main building. Its level is the player's town level, which opens other buildings and modes.
// It also stores gold and food.
#pragma once

#include "game/buildings/QELBuilding.h"

class Routine;
class TownCenterRobComponent;

// From the gameplay settings: the levels between which an upgrade brings an offer of the store.
struct TownCenter_TownGiftConf {
  int MiniTownLevelGift = 0, MaxTownLevelGift = 0;
  DESCRIBED(TownCenter_TownGiftConf)
};

class TownCenter : public QELBuilding {
 public:
  using TownGiftConf = TownCenter_TownGiftConf;

  void onWake() override;
  void onDestroy() override;
  void Clear() override;
  void InitWithPredefinedData() override;
  using QELBuilding::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  Vec3 GetAttackPosition(QELObject* attacker, const MapPos& start) override;
  void StateAttacked(AttackMsg* message) override;
  void StateDestory(int senderID) override;
  void StateReplayDestroy(QELMessage* message) override;
  void Reset() override;
  void ConfirmBuild() override;
  void CompleteUpgrade() override;
  void CompleteMove() override;
  QELBuilding::OperateList OperateCodes() override;
  void ReplacedBuildPosition() override;

  int maxStoredGold() const { return mMaxStoredGold; }
  int maxStoredFood() const { return mMaxStoredFood; }
  // Setting stays within the most that it stores.
  int curStoredGold() const { return mCurStoredGold; }
  void curStoredGold(int amount) { mCurStoredGold = num::clamp(amount, 0, mMaxStoredGold); }
  int curStoredFood() const { return mCurStoredFood; }
  void curStoredFood(int amount) { mCurStoredFood = num::clamp(amount, 0, mMaxStoredFood); }
  Ref<TownCenterRobComponent> robComponent() const { return mRobComponent; }
  void robComponent(const Ref<TownCenterRobComponent>& rob) { mRobComponent = rob; }

 private:
  static Routine LaterShowTownGifts();  // runs on a component that outlives the scene

  int mMaxStoredGold = 0, mMaxStoredFood = 0;
  int mCurStoredGold = 0, mCurStoredFood = 0;
  Ref<TownCenterRobComponent> mRobComponent;  // in battles
  DESCRIBED(TownCenter)
};
