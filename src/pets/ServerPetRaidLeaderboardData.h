/*
 * Declares two raid events, the records their Data() methods return and two plain rank models. The
 * returned records derive from QuvData::BaseServerData, while the rank models have no base.
 */
#pragma once

#include "net/BaseServerData.h"
#include "net/ZVSnsEvent.h"

namespace QelPet {

struct PetRaidUionDataModel {
  DESCRIBED(PetRaidUionDataModel)
};

struct PetRaidUnionRankData {
  DESCRIBED(PetRaidUnionRankData)
};

struct SendPetRaidGetUnionLeaderboardEvent : ZVSnsEvent {
  DESCRIBED(SendPetRaidGetUnionLeaderboardEvent)
};

struct ServerPetRaidLeaderboardData : QuvData::BaseServerData {
  DESCRIBED(ServerPetRaidLeaderboardData)
};

struct ServerRaidUnionPlayerInfo : QuvData::BaseServerData {
  DESCRIBED(ServerRaidUnionPlayerInfo)
};

struct ZVGetUnionPlayerInfoEvent : ZVSnsEvent {
  DESCRIBED(ZVGetUnionPlayerInfoEvent)
};

}  // namespace QelPet
