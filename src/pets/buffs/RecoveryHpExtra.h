// What a pet's hits may bring: its next skill sooner, or hit points.
#pragma once

#include "pets/buffs/AttackExtra.h"

namespace QuvData {

struct RecoveryCdExtra : AttackExtra {
  using AttackExtra::AttackExtra;
  void Trigger(int damage) override;
  float RecoveryCd() const { return mCdVal; }
  void SetRecoveryCd(float seconds) { mCdVal = seconds; }

 private:
  float mCdVal = 0;
  DESCRIBED(RecoveryCdExtra)
};

struct RecoveryHpExtra : AttackExtra {
  using AttackExtra::AttackExtra;
  void Trigger(int damage) override;
  int RecoveryHp() const { return mHpVal; }
  void SetRecoveryHp(int hp) { mHpVal = hp; }

 private:
  int mHpVal = 0;
  DESCRIBED(RecoveryHpExtra)
};

}  // namespace QuvData
