/*
 * Describes four attribute types that have neither bases nor listed fields.
 */
#include "core/PayByServerInterfaceAttribute.h"

namespace CustomAttributes {

DESCRIBE(DiamondApiConsumeAttribute) {}

DESCRIBE(DiamondApiObtainAttribute) {}

DESCRIBE(EmpireApiStarConsumeAttribute) {}

DESCRIBE(PayByServerInterfaceAttribute) {}

}  // namespace CustomAttributes
