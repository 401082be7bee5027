/*
 * Describes four replay types, each with an empty field list.
 */
#include "pet_modes/PetPvpReplayLogData.h"

namespace QelPet {

DESCRIBE(PetPvpReplayLogData) {}

DESCRIBE(ReplayCheckData) {}

DESCRIBE(ReplayHurt) {}

DESCRIBE(ReplayUid) {}

}  // namespace QelPet
