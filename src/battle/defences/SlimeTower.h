// Fires slime at several troops at once, which makes them slower for a while. Each attack uses up
// shots.
#pragma once

#include "battle/defences/Defence.h"
#include "battle/defences/IConsumer.h"

class AttackComponent;
struct AttackMsg;
struct ChangeMultiTargetsEvent;
class Node;
struct ObjectData;
struct ReplayChangedTargetMsg;
struct SlimeTowerData;
namespace Conf {
struct SlimeTowerConf;
}

class SlimeTower : public Defence, public IConsumer {
 public:
  enum class BuildingSk : int { None = 0, Invisible = 1, Normal = 2 };

  static constexpr const char* cShowAnim = "JupiterShow";

  Ref<Node> mFullEffect, mTopFireEffect;  // while it has shots

  Ref<QELObject> target() const override;
  void target(QELObject* target) override;
  void onWake() override;
  void InitWithPredefinedData() override;
  using Defence::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void FindTarget() override;
  void StateSeek() override;
  void StateAttacked(AttackMsg* message) override;
  void StateDestory(int senderID) override;
  using Defence::SetReplayTarget;
  void SetReplayTarget(ReplayChangedTargetMsg* /*message*/) override {}  // see SetReplayTargets
  void StateReplayDestroy(QELMessage* message) override;
  void onStart() override;
  void ConfirmBuild() override;
  void Select() override;
  QELBuilding::OperateList OperateCodes() override;
  void onStep() override;
  void StateAttack() override;
  void AttackDelegate() override;
  bool AttackCompleteDelegate() override;

  Resource ReloadResType() const override;
  int NeedCost() const override;
  int ActiveTimesLeft() const override { return activeTimesLeft; }
  int ActiveTimes() const override { return activeTimes; }
  void Reload() override;
  int ReloadCost() const override { return reloadCost; }
  int ReloadCostNext() const override { return reloadCostNext; }
  int ReloadCostMax() const override { return reloadCostMax; }

  void ShiftAttackMode();  // it has only one
  const std::vector<Ref<QELObject>>& MultiTargets() const { return multiTargets; }
  void SetReplayTargets(const ChangeMultiTargetsEvent& event);
  void SetVisible(bool show);
  void ScanOpponents();  // shows itself when somebody is near
  void CheckFireEnable();

 private:
  std::shared_ptr<Conf::SlimeTowerConf> mPredefinedData;
  std::shared_ptr<SlimeTowerData> mSTData;
  int activeTimesLeft = 0;
  int multiAttackNum = 0;
  int activeTimes = 0;
  int reloadCost = 0, reloadCostNext = 0, reloadCostMax = 0;
  std::vector<Ref<QELObject>> multiTargets;
  std::vector<Ref<AttackComponent>> mAttackComponentList;  // one for each target; first its own
  std::vector<Ref<QELObject>> replayTargets;  // the set recorded last, or the next one to take
  BuildingSk mBldSk = BuildingSk::None;
  DESCRIBED(SlimeTower)
};
