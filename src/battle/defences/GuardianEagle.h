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
}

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
  void AttackDelegate() override;

  Targets attackMode() const { return mAttackMode; }
  void ShiftAttackMode();
  void ChangeAttackMode(Targets targets);
  void CheckFireEnable();

 private:
  std::shared_ptr<Conf::GuaridianEagleConf> mPredefinedData;
  std::shared_ptr<GuardianEagleData> mHTData;
  Targets mAttackMode = TARGETS_GroundAndAir;
  DESCRIBED(GuardianEagle)
};
