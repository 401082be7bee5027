/*
 * Describes two empty marks, so that they have type descriptions of their own.
 */
#include "config/core/CrucialAttribute.h"

namespace CSV {

DESCRIBE(CrucialAttribute) {}

DESCRIBE(JointArrayAttribute) {}

}  // namespace CSV
