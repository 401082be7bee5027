/*
 * Describes three events and the records their Data() methods are typed to return. Each event is
 * tied to ZVSnsEvent and lists api_name as a constant, while its ServerData gets a DESCRIBE of its
 * own with the field names. The method bodies consist of NOT_BUILT().
 */
#include "pets/SendPetPvpResultEvent.h"

namespace QelPet {

// No base is named, so code and msg stand in the list itself. SendQueryResultEvent::ServerData
// names QuvData::BaseServerData instead and lists neither.
DESCRIBE(SendPetPvpResultEvent::ServerData) {
  FIELDS(code, star, msg, bag_souls, ui_items, drop_extra, replay_url);
}

DESCRIBE(SendPetPvpResultEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendPetPvpResultEvent::SetData(int /*star*/, const std::shared_ptr<JsonMap>& /*battleLog*/) {
  NOT_BUILT();
}

std::shared_ptr<SendPetPvpResultEvent::ServerData> SendPetPvpResultEvent::Data() { NOT_BUILT(); }

DESCRIBE(SendQueryResultEvent::ServerData, QuvData::BaseServerData) {
  FIELDS(battle_result, promote_rank, player, oppo, best_rank, obtain_pet_coin);
}

DESCRIBE(SendQueryResultEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<SendQueryResultEvent::ServerData> SendQueryResultEvent::Data() { NOT_BUILT(); }

DESCRIBE(SendGetPetLadderEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<SendGetPetLadderEvent::ServerData> SendGetPetLadderEvent::Data() { NOT_BUILT(); }

// p_rank is the one field listed on top of the LadderRankData base.
DESCRIBE(SendGetPetLadderEvent::PetLadderRankData, LadderRankData) { FIELDS(p_rank); }

DESCRIBE(SendGetPetLadderEvent::ServerData) { FIELDS(code, msg, ladders); }

}  // namespace QelPet
