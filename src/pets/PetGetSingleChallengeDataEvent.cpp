#include "pets/PetGetSingleChallengeDataEvent.h"

namespace QelPet {

DESCRIBE(PetGetSingleChallengeDataEvent, ZVSnsEvent) {}

DESCRIBE(PetGetSingleChallengeDataEvent::ServerData) {}

DESCRIBE(PetSingleMapEvents, ZVSnsEvent) {}

DESCRIBE(PetStartSingleChallengeEvent, ZVSnsEvent) {}

DESCRIBE(PetStartSingleChallengeEvent::ServerData) {}

}  // namespace QelPet
