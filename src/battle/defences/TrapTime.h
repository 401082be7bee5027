// Traps that are not used up: they work until their time is over, and are restored for a price.
#pragma once

#include "battle/defences/TrapBase.h"

class Node;
struct ObjectData;
struct TrapTimeData;

class TrapTime : public TrapBase {
 public:
  Ref<Node> Icon_TimeOver;

  void onWake() override;
  void InitWithPredefinedData() override;
  using TrapBase::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void StateDestory(int senderID) override;
  void ConfirmBuild() override;
  QELBuilding::OperateList OperateCodes() override;
  bool AttackCompleteDelegate() override;
  void onFrame() override;

  int EffectEndTime() const;
  int effectLeftTime() const;  // seconds
  bool effective() const;
  void Recover();
  void UpdateState();  // is its time over

 protected:
  void ShowTimeOver(bool over);
  void Renew();  // its time begins anew

  std::shared_ptr<TrapTimeData> mTTData;
  int mLastEffectTime = 0;  // seconds that it works for
  bool isTimeOver = false;
  DESCRIBED(TrapTime)
};

class BombTime : public TrapTime {
 public:
  void AttackDelegate() override;
  DESCRIBED(BombTime)
};

class TrapperTime : public TrapTime {
 public:
  DESCRIBED(TrapperTime)
};
