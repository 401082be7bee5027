#include "pets/SendPetPvpResultEvent.h"

namespace QelPet {

DESCRIBE(SendGetPetLadderEvent, ZVSnsEvent) {}

DESCRIBE(SendGetPetLadderEvent::PetLadderRankData, LadderRankData) {}

DESCRIBE(SendGetPetLadderEvent::ServerData) {}

DESCRIBE(SendPetPvpResultEvent, ZVSnsEvent) {}

DESCRIBE(SendPetPvpResultEvent_ServerData) {}

DESCRIBE(SendQueryResultEvent, ZVSnsEvent) {}

DESCRIBE(SendQueryResultEvent_ServerData, QuvData::BaseServerData) {}

}  // namespace QelPet
