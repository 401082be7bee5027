#include "pets/RecoveryHpExtra.h"

namespace QuvData {

DESCRIBE(RecoveryCdExtra, AttackExtra) {}

DESCRIBE(RecoveryHpExtra, AttackExtra) {}

}  // namespace QuvData
