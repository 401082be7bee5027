// Attacks ground and air, or the ground alone from farther away, as the player has set it. Each
// attack uses up a shot.
#pragma once

#include "battle/defences/IConsumer.h"
#include "battle/defences/RotateDefence.h"
#include "battle/units/FavoriteTarget.h"

class AnimControl;
struct GuardianEagleData;
class Node;
struct ObjectData;
namespace Conf {
struct GuaridianEagleConf;
struct GuaridianEagleUpgradeConf;
}  // namespace Conf

class GuardianEagle : public RotateDefence, public IConsumer {
 public:
  Ref<AnimControl> animControl;
  Ref<Node> Flare;  // while it has shots

  void InitWithPredefinedData() override;
  using RotateDefence::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void StateDestory(int senderID) override;
  void ConfirmBuild() override;
  QELBuilding::OperateList OperateCodes() override;
  std::string Intro() const override;
  void onStep() override;
  void StateAttack() override;
  void AttackDelegate() override;

  Resource ReloadResType() const override;
  int NeedCost() const override;
  int ActiveTimesLeft() const override { return activeTimesLeft; }
  int ActiveTimes() const override { return activeTimes; }
  void Reload() override;
  int ReloadCost() const override { return reloadCost; }
  int ReloadCostNext() const override { return reloadCostNext; }
  int ReloadCostMax() const override { return reloadCostMax; }

  Targets attackMode() const { return mAttackMode; }
  void ShiftAttackMode();
  void ChangeAttackMode(Targets targets);
  void CheckFireEnable();

 private:
  const Conf::GuaridianEagleUpgradeConf& LevelRow(int level) const;

  std::shared_ptr<Conf::GuaridianEagleConf> mPredefinedData;
  std::shared_ptr<GuardianEagleData> mHTData;
  Targets mAttackMode = TARGETS_GroundAndAir;
  int activeTimesLeft = 0;
  int activeTimes = 0;
  int reloadCost = 0, reloadCostNext = 0, reloadCostMax = 0;
  DESCRIBED(GuardianEagle)
};
