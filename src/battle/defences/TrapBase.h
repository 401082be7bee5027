// Hidden defences: one shows itself when an attacker comes near, strikes once and is gone.
#pragma once

#include "battle/defences/Defence.h"
#include "game/Direct.h"

struct ObjectData;
namespace Conf {
struct TrapConf;
}

class TrapBase : public Defence {
 public:
  void onWake() override;
  void InitWithPredefinedData() override;
  using Defence::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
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
  std::vector<Ref<QELObject>> GetTriggerTargets(const Conf::TrapConf& cfg, int maxUnitSpace,
                                                int maxPowerSpace);
  std::vector<Ref<QELObject>> GetAttackTargets(const Conf::TrapConf& cfg, int maxUnitSpace,
                                               int maxPowerSpace);

 protected:
  // Of putting down one trap after another at home.
  static Direct mLastDirect();
  static void mLastDirect(Direct direct);
  static bool mContinuousBuild();
  static void mContinuousBuild(bool on);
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
