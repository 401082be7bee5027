/*
 * Describes the IFollowPetsManager interface, with no fields listed.
 */
#include "pets/IFollowPetsManager.h"

namespace QelPet {

DESCRIBE(IFollowPetsManager) {}

}  // namespace QelPet
