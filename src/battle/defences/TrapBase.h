// Hidden defences: one shows itself when an attacker comes near, strikes once and is gone.
#pragma once

#include "battle/defences/Defence.h"

namespace Conf {
struct TrapConf;
}

class TrapBase : public Defence {
 public:
  void onWake() override;
  void InitWithPredefinedData() override;
  int sellPrice() const override { return 0; }
  void onStart() override;
  void Build(const MapPos& leftTop) override;
  void ConfirmBuild() override;
  void CompleteUpgrade() override;
  void Move(const MapPos& delta) override;
  void Sell() override;
  QELBuilding::OperateList OperateCodes() override;
  void StateAttack() override;
  bool AttackCompleteDelegate() override;

  virtual std::vector<Ref<QELObject>> AttackTargets();  // whom a spring throws

  bool stealth() const;  // true: it can be seen
  void stealth(bool visible);

  // Whom a spring wakes up for, and whom it throws: units up to a size, and up to a size in all.
  std::vector<Ref<QELObject>> GetTriggerTargets(const Conf::TrapConf& cfg);
  std::vector<Ref<QELObject>> GetAttackTargets(int maxUnitSpace, int maxPowerSpace);
  DESCRIBED(TrapBase)
};

class Bomb : public TrapBase {
 public:
  void AttackDelegate() override;
  DESCRIBED(Bomb)
};

class Trapper : public TrapBase {
 public:
  DESCRIBED(Trapper)
};
