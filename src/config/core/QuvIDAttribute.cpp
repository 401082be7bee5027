/*
 * Describes the two marks with empty bodies: no field is listed.
 */
#include "config/core/QuvIDAttribute.h"

namespace Conf {

DESCRIBE(QuvIDAttribute) {}

DESCRIBE(QuvSkillIDAttribute) {}

}  // namespace Conf
