// Spells that help the attacker's units for as long as they stay near: rage makes them stronger and
// faster, jump lets them over walls.
#pragma once

#include "battle/magic/QELMagic.h"

class Army;

class MagicAid : public QELMagic {
 public:
  using QELMagic::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void onStep() override;

 protected:
  virtual float Duration() const = 0;  // seconds
  virtual void Help(Army& unit) = 0;   // at every step

 private:
  float mElapsed = 0;
  DESCRIBED(MagicAid)
};

class MagicRage : public MagicAid {
  float Duration() const override;
  void Help(Army& unit) override;
  DESCRIBED(MagicRage)
};

class MagicJump : public MagicAid {
  float Duration() const override;
  void Help(Army& unit) override;
  DESCRIBED(MagicJump)
};
