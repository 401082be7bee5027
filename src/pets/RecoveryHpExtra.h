/*
 * Declares the two recovery extras as AttackExtra types, so attack code can hold either.
 */
#pragma once

#include "pets/AttackExtra.h"

namespace QuvData {

struct RecoveryCdExtra : AttackExtra {
  DESCRIBED(RecoveryCdExtra)
};

struct RecoveryHpExtra : AttackExtra {
  DESCRIBED(RecoveryHpExtra)
};

}  // namespace QuvData
