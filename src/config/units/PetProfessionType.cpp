/*
 * Names the members of PetProfessionType for reflection.
 */
#include "config/units/PetProfessionType.h"

namespace Conf {

DESCRIBE_ENUM(PetProfessionType) { MEMBERS(None, AT_Ground, AT_Air, AT_Shooter); }

}  // namespace Conf
