/*
 * Registers the relative damage record, with no described fields or base.
 */
#include "pets/RelativeDamageData.h"

namespace QelPet {

DESCRIBE(RelativeDamageData) {}

}  // namespace QelPet
