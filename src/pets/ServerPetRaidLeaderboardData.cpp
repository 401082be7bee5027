/*
 * Describes the raid leaderboard and union player records, and the two events that fetch them.
 * Each event's Data() passes what RecvData() gives to recordOf, with the template argument
 * choosing the record type.
 */
#include "pets/ServerPetRaidLeaderboardData.h"

#include "api/Reply.h"
#include "pet_modes/RaidPlayerInfo.h"
#include "pets/PlayerInfo.h"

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
  // Nothing is kept in this method, so each call goes through RecvData() and recordOf again. A
  // caller that reads several fields does better to hold on to the returned pointer.
  return recordOf<ServerPetRaidLeaderboardData>(RecvData());
}

DESCRIBE(ZVGetUnionPlayerInfoEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<ServerRaidUnionPlayerInfo> ZVGetUnionPlayerInfoEvent::Data() {
  // The template argument must agree with the return type; it is what makes this differ from the
  // leaderboard event's Data().
  return recordOf<ServerRaidUnionPlayerInfo>(RecvData());
}

}  // namespace QelPet
