// The end of a battle between pets, and the ladder that it counts for.
#pragma once

#include "alliance/ladder/LadderData.h"
#include "core/json/JsonValue.h"
#include "net/requests/BaseServerData.h"
#include "net/requests/ZVSnsEvent.h"

namespace Inv {
struct Item;
}  // namespace Inv

namespace QelPet {

struct PlayerInfo;
struct PvpBattleResult;

// Stands outside the class; the alias ServerData inside it gives the nested name that DESCRIBE and
// Data use.
struct SendPetPvpResultEvent_ServerData {
  int code = 0;
  int star = 0;
  std::string msg;
  // The souls come as Inv::Item here, not as PetSoul like in the replies of the shop and of pet
  // growth.
  std::vector<std::shared_ptr<Inv::Item>> bag_souls;
  std::vector<std::shared_ptr<Inv::Item>> ui_items;
  int drop_extra = 0;
  std::string replay_url;
  DESCRIBED(SendPetPvpResultEvent_ServerData)
};

class SendPetPvpResultEvent : public ZVSnsEvent {
 public:
  using ServerData = SendPetPvpResultEvent_ServerData;

  // battleLog may be null; the result is then sent without a log.
  void SetData(int star, const std::shared_ptr<JsonMap>& battleLog);
  std::shared_ptr<ServerData> Data();

 private:
  static constexpr const char* api_name = "petbattle.end";
  DESCRIBED(SendPetPvpResultEvent)
};

// Derives from the base reply, so the full BaseServerData header is needed above, not just a
// declaration.
struct SendQueryResultEvent_ServerData : QuvData::BaseServerData {
  std::shared_ptr<PvpBattleResult> battle_result;
  int promote_rank = 0;
  // Inside this struct the name player means this record, not the player() function that the
  // source file calls. Both pointers start null.
  std::shared_ptr<PlayerInfo> player, oppo;
  int best_rank = 0;
  int obtain_pet_coin = 0;
  DESCRIBED(SendQueryResultEvent_ServerData)
};

class SendQueryResultEvent : public ZVSnsEvent {
 public:
  using ServerData = SendQueryResultEvent_ServerData;

  std::shared_ptr<ServerData> Data();

 private:
  static constexpr const char* api_name = "petbattle.queryResult";
  DESCRIBED(SendQueryResultEvent)
};

class SendGetPetLadderEvent : public ZVSnsEvent {
 public:
  // A ladder row with p_rank added; it can be used wherever a LadderRankData is read.
  struct PetLadderRankData : LadderRankData {
    int p_rank = 0;
    DESCRIBED(PetLadderRankData)
  };
  struct ServerData {
    int code = 0;
    std::string msg;
    std::vector<std::shared_ptr<PetLadderRankData>> ladders;
    DESCRIBED(ServerData)
  };

  std::shared_ptr<ServerData> Data();

 private:
  // The text differs from the class name in its last word. It is what the request is known by, so
  // do not align it with the class.
  static constexpr const char* api_name = "petbattle.getLeader";
  DESCRIBED(SendGetPetLadderEvent)
};

}  // namespace QelPet
