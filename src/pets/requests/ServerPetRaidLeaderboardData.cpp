/*
 * Registers the fields of two raid replies, one ranking unions and one listing players, and gives
 * each request event a typed view of its answer. Both Data() methods pass what RecvData() returns
 * to recordOf, so the requests share one path and differ only in the record type they ask for.
 */
#include "pets/requests/ServerPetRaidLeaderboardData.h"

#include "net/requests/Reply.h"
#include "pet_modes/dungeon_and_raid/RaidPlayerInfo.h"
#include "pets/collection/PlayerInfo.h"

namespace QelPet {

DESCRIBE(PetRaidUnionRankData) {
  FIELDS(union_id, name, level, repute, flag, rank, current_level, last_update, progress);
}

DESCRIBE(PetRaidUionDataModel) { FIELDS(unions); }

DESCRIBE(ServerPetRaidLeaderboardData, QuvData::BaseServerData) {
  FIELDS(leaderboard, reward, open_time, close_time);
}

DESCRIBE(ServerRaidUnionPlayerInfo, QuvData::BaseServerData) { FIELDS(player_list); }

DESCRIBE(SendPetRaidGetUnionLeaderboardEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<ServerPetRaidLeaderboardData> SendPetRaidGetUnionLeaderboardEvent::Data() {
  return recordOf<ServerPetRaidLeaderboardData>(RecvData());
}

DESCRIBE(ZVGetUnionPlayerInfoEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<ServerRaidUnionPlayerInfo> ZVGetUnionPlayerInfoEvent::Data() {
  return recordOf<ServerRaidUnionPlayerInfo>(RecvData());
}

}  // namespace QelPet
