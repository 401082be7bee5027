// Traps that throw troops into the air, as many as their strength allows.
#pragma once

#include "battle/defences/TrapBase.h"
#include "battle/defences/TrapTime.h"

struct ObjectData;
namespace Conf {
struct PowerSpringConf;
struct PowerSpringTimeConf;
}  // namespace Conf

// The plain spring. Its target search and its choice of whom to throw both depend on mPsCfg, so
// InitWithPredefinedData has to come before them.
class PowerSpring : public TrapBase {
 public:
  void InitWithPredefinedData() override;
  using TrapBase::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void FindTarget() override;
  void onStart() override;
  std::vector<Ref<QELObject>> AttackTargets() override;

 private:
  std::shared_ptr<Conf::PowerSpringConf> mPsCfg;
  DESCRIBED(PowerSpring)
};

// The same behaviour on top of TrapTime. It is no subclass of PowerSpring, so a change to one
// class has to be made in the other too.
class PowerSpringTime : public TrapTime {
 public:
  void InitWithPredefinedData() override;
  using TrapTime::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void FindTarget() override;
  void onStart() override;
  std::vector<Ref<QELObject>> AttackTargets() override;

 private:
  std::shared_ptr<Conf::PowerSpringTimeConf> mPsCfg;
  DESCRIBED(PowerSpringTime)
};
