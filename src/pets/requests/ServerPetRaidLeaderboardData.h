// Who raided how far: alliances, and the players of one's own.
#pragma once

#include "net/requests/BaseServerData.h"
#include "net/requests/ZVSnsEvent.h"

namespace QelPet {

// The forward declaration is enough because player_list holds shared pointers; the source file
// includes the full type before it describes the fields.
struct RaidPlayerInfo;

struct PetRaidUnionRankData {
  std::string union_id;
  std::string name;
  int level = 0;
  int repute = 0;
  int flag = 0;
  int rank = 0;
  int current_level = 0;  // the stage
  int last_update = 0;
  std::string progress;
  DESCRIBED(PetRaidUnionRankData)
};

// One level between the reply and its rows: a reader goes through leaderboard and then unions, and
// has to allow for a null leaderboard, which is how the record starts out.
struct PetRaidUionDataModel {
  std::vector<std::shared_ptr<PetRaidUnionRankData>> unions;
  DESCRIBED(PetRaidUionDataModel)
};

struct ServerPetRaidLeaderboardData : QuvData::BaseServerData {
  std::shared_ptr<PetRaidUionDataModel> leaderboard;
  std::string reward;
  int open_time = 0, close_time = 0;
  DESCRIBED(ServerPetRaidLeaderboardData)
};

struct ServerRaidUnionPlayerInfo : QuvData::BaseServerData {
  std::vector<std::shared_ptr<RaidPlayerInfo>> player_list;
  DESCRIBED(ServerRaidUnionPlayerInfo)
};

class SendPetRaidGetUnionLeaderboardEvent : public ZVSnsEvent {
 public:
  std::shared_ptr<ServerPetRaidLeaderboardData> Data();

 private:
  // No method here reads this name; it reaches the type's description through CONSTANTS in the
  // source file.
  static constexpr const char* api_name = "petraid.getUnionLeaderboard";
  DESCRIBED(SendPetRaidGetUnionLeaderboardEvent)
};

class ZVGetUnionPlayerInfoEvent : public ZVSnsEvent {
 public:
  std::shared_ptr<ServerRaidUnionPlayerInfo> Data();

 private:
  static constexpr const char* api_name = "petraid.getUnionPlayerInfo";
  DESCRIBED(ZVGetUnionPlayerInfoEvent)
};

}  // namespace QelPet
