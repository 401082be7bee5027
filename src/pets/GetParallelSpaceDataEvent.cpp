/*
 * Defines a get event and an unlock event for parallel space. Both return PetSingleMapOpenStatus,
 * the inner status, rather than the ServerData wrapper with its code and msg.
 */
#include "pets/GetParallelSpaceDataEvent.h"

namespace QelPet {

DESCRIBE(GetParallelSpaceDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<PetSingleMapOpenStatus> GetParallelSpaceDataEvent::Data() { NOT_BUILT(); }

DESCRIBE(GetParallelSpaceDataEvent::ServerData) { FIELDS(code, msg, singleChallengeMapOpenStatus); }

DESCRIBE(UnlockParallelSpaceDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<PetSingleMapOpenStatus> UnlockParallelSpaceDataEvent::Data() { NOT_BUILT(); }

}  // namespace QelPet
