#include "pets/ServerPetRaidLeaderboardData.h"

namespace QelPet {

DESCRIBE(PetRaidUionDataModel) {}

DESCRIBE(PetRaidUnionRankData) {}

DESCRIBE(SendPetRaidGetUnionLeaderboardEvent, ZVSnsEvent) {}

DESCRIBE(ServerPetRaidLeaderboardData, QuvData::BaseServerData) {}

DESCRIBE(ServerRaidUnionPlayerInfo, QuvData::BaseServerData) {}

DESCRIBE(ZVGetUnionPlayerInfoEvent, ZVSnsEvent) {}

}  // namespace QelPet
