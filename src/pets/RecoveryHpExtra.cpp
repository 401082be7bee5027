/*
 * Defines two attack extras, for cooldown and for health, each triggered with a damage amount.
 */
#include "pets/RecoveryHpExtra.h"

namespace QuvData {

DESCRIBE(RecoveryCdExtra, AttackExtra) {}

void RecoveryCdExtra::Trigger(int /*damage*/) { NOT_BUILT(); }

DESCRIBE(RecoveryHpExtra, AttackExtra) {}

void RecoveryHpExtra::Trigger(int /*damage*/) { NOT_BUILT(); }

}  // namespace QuvData
