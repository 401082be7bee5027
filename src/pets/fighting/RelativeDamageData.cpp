/*
 * Describes the record's three fields for access by name.
 */
#include "pets/fighting/RelativeDamageData.h"

namespace QelPet {

DESCRIBE(RelativeDamageData) { FIELDS(relativeAttack, relativeTarget, damageReduce); }

}  // namespace QelPet
