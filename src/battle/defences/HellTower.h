// Burns one target, the harder the longer it stays on it, or fires at several at once, as the
// player has set it. Each attack uses up shots.
#pragma once

#include "battle/defences/Defence.h"
#include "battle/defences/HellTowerData.h"
#include "battle/defences/IConsumer.h"
#include "battle/defences/MultiTargets.h"

struct ChangeMultiTargetsEvent;
class Node;
struct ReplayChangedTargetMsg;
namespace Conf {
struct HellTowerConf;
}  // namespace Conf

class HellTower : public Defence, public IConsumer {
 public:
  Ref<Node> mBuildingHeadSingle, mBuildingHeadMulti;
  Ref<Node> mTopFireEffect;  // while it has shots

  Ref<QELObject> target() const override;
  void target(QELObject* target) override;
  void InitWithPredefinedData() override;
  using Defence::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void FindTarget() override;
  void StateSeek() override;
  void StateDestory(int senderID) override;
  using Defence::SetReplayTarget;
  void SetReplayTarget(ReplayChangedTargetMsg* /*message*/) override {}  // see SetReplayTargets
  void StateReplayDestroy(QELMessage* message) override;
  void SetInstantAtk(int value) override;
  void StateUpgrade() override;
  void ConfirmBuild() override;
  void CompleteUpgrade() override;
  void Select() override;
  QELBuilding::OperateList OperateCodes() override;
  void CheckTargetStealth() override;
  void onStep() override;
  void AttackDelegate() override;
  bool AttackCompleteDelegate() override;

  HellTowerMode attackMode() const { return mAttackMode; }
  int MultiAttackNum() const { return multiAttackNum; }  // targets at once
  void ShiftAttackMode();
  void ChangeAttackMode(HellTowerMode mode);
  const std::vector<Ref<QELObject>>& MultiTargets() const { return targets_.now; }
  void SetReplayTargets(const ChangeMultiTargetsEvent& event);
  void CheckFireEnable();

 private:
  void ClearReplayTargets();  // those that have walked out of reach
  void HideParts();

  std::shared_ptr<Conf::HellTowerConf> mPredefinedData;
  std::shared_ptr<HellTowerData> mHTData;
  HellTowerMode mAttackMode = HellTowerMode::SingleAttack;
  int multiAttackNum = 0;
  // Damage to a single target from the start, after 2 s and after 5 s; and to each of several.
  int singleAttackValue0 = 0, singleAttackValue2 = 0, singleAttackValue5 = 0;
  int multiAttackValue = 0;
  float singleModeSecondsCount = 0;
  ::MultiTargets targets_;
  DESCRIBED(HellTower)
};
