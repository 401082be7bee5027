// Fires slime at several troops at once, which makes them slower for a while. Each attack uses up
// shots.
#pragma once

#include "battle/defences/Defence.h"
#include "battle/defences/IConsumer.h"
#include "battle/defences/MultiTargets.h"

struct AttackMsg;
struct ChangeMultiTargetsEvent;
class Node;
struct ObjectData;
struct ReplayChangedTargetMsg;
namespace Conf {
struct SlimeTowerConf;
}

class SlimeTower : public Defence, public IConsumer {
 public:
  enum class BuildingSk : int { None = 0, Invisible = 1, Normal = 2 };

  static constexpr const char* cShowAnim = "JupiterShow";

  Ref<Node> mFullEffect, mTopFireEffect;  // while it has shots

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
  QELBuilding::OperateList OperateCodes() override;
  void onStep() override;
  void AttackDelegate() override;
  bool AttackCompleteDelegate() override;

  void ShiftAttackMode();  // it has only one
  const std::vector<Ref<QELObject>>& MultiTargets() const { return targets_.now; }
  void SetReplayTargets(const ChangeMultiTargetsEvent& event);
  void SetVisible(bool show);
  void ScanOpponents();  // shows itself when somebody is near
  void CheckFireEnable();

 private:
  void ShowEffects(bool show);

  std::shared_ptr<Conf::SlimeTowerConf> mPredefinedData;
  int multiAttackNum = 0;
  ::MultiTargets targets_;
  BuildingSk mBldSk = BuildingSk::None;
  DESCRIBED(SlimeTower)
};
