/*
 * Describes the interface as a type; it has no behaviour here.
 */
#include "pets/skills/IFollowPetsManager.h"

namespace QelPet {

DESCRIBE(IFollowPetsManager) {}

}  // namespace QelPet
