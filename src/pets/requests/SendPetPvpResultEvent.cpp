/*
 * Reports how a pet battle ended, queries a battle's result and fetches the ladder. Only the
 * report has a SetData; the other two go out without arguments. Data reads each reply into the
 * ServerData of its own class.
 */
#include "pets/requests/SendPetPvpResultEvent.h"

#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "inventory/items/Item.h"
#include "net/requests/Reply.h"
#include "pet_modes/battle/PvpBattleResult.h"
#include "pets/collection/PlayerInfo.h"

namespace QelPet {

DESCRIBE(SendPetPvpResultEvent::ServerData) {
  FIELDS(code, star, msg, bag_souls, ui_items, drop_extra, replay_url);
}

DESCRIBE(SendPetPvpResultEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendPetPvpResultEvent::SetData(int star, const std::shared_ptr<JsonMap>& battleLog) {
  addJsonData("uid", player().GUID);
  addJsonData("star", star);
  // A missing log leaves out only this key; uid and star are sent all the same.
  if (battleLog) addJsonData("save_battle_log", battleLog);
}

std::shared_ptr<SendPetPvpResultEvent::ServerData> SendPetPvpResultEvent::Data() {
  return recordOf<ServerData>(RecvData());
}

// The base named here is described on its own, so the list holds just the members that this struct
// adds.
DESCRIBE(SendQueryResultEvent::ServerData, QuvData::BaseServerData) {
  FIELDS(battle_result, promote_rank, player, oppo, best_rank, obtain_pet_coin);
}

DESCRIBE(SendQueryResultEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<SendQueryResultEvent::ServerData> SendQueryResultEvent::Data() {
  return recordOf<ServerData>(RecvData());
}

DESCRIBE(SendGetPetLadderEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<SendGetPetLadderEvent::ServerData> SendGetPetLadderEvent::Data() {
  return recordOf<ServerData>(RecvData());
}

// Likewise only p_rank is listed, as the other columns belong to LadderRankData.
DESCRIBE(SendGetPetLadderEvent::PetLadderRankData, LadderRankData) { FIELDS(p_rank); }

DESCRIBE(SendGetPetLadderEvent::ServerData) { FIELDS(code, msg, ladders); }

}  // namespace QelPet
