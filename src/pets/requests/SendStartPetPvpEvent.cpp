/*
 * Carries a battle between two players from status and opponents through the line-ups to the
 * start, and handles the purchases around it. Line-ups become a JSON list through the reflector,
 * under the key pet_battle_list. The start request also names the opponent, which it takes from
 * PetManager and not from the caller. The two save requests serve the championship as well, once
 * an extra call has written another api_name.
 */
#include "pets/requests/SendStartPetPvpEvent.h"

#include "net/requests/Reply.h"
#include "pet_modes/battle/PetPvpStatusData.h"
#include "pet_modes/battle/PlayerPetPvpData.h"
#include "pets/collection/PetItem.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/PlayerInfo.h"
#include "pets/fighting/BattlePet.h"

namespace QelPet {

// Only res and status are listed; the rest of the reply is described by the base.
DESCRIBE(SendBuyPvpEnergyEvent::ServerData, QuvData::BaseServerData) { FIELDS(res, status); }

DESCRIBE(SendBuyPvpEnergyEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<SendBuyPvpEnergyEvent::ServerData> SendBuyPvpEnergyEvent::Data() {
  return recordOf<ServerData>(RecvData());
}

DESCRIBE(SendClearPvpCdEvent::ServerData, QuvData::BaseServerData) { FIELDS(res, status); }

DESCRIBE(SendClearPvpCdEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<SendClearPvpCdEvent::ServerData> SendClearPvpCdEvent::Data() {
  return recordOf<ServerData>(RecvData());
}

DESCRIBE(SendGetPetPvpStatusEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<PetPvpStatusData> SendGetPetPvpStatusEvent::Data() {
  return recordOf<PetPvpStatusData>(RecvData());
}

// Brings neither arguments nor a record for its reply; the name is all it adds to ZVSnsEvent.
DESCRIBE(SendPetPvpEnterEvent, ZVSnsEvent) { CONSTANTS(api_name); }

DESCRIBE(SendSaveAttackListEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendSaveAttackListEvent::SetData(const std::vector<std::shared_ptr<BattlePet>>& lineup) {
  addJsonData("pet_battle_list",
              VqJson::JsonDataReflector::Instance()->getArrayFromGenericObject(lineup));
}

// CONSTANTS lists only api_name, so the championship's name gets in through this call alone.
// SetData writes a different key, so the two calls can come in either order.
void SendSaveAttackListEvent::SetChampionApiName() { addJsonData("api_name", champion_api_name); }

std::shared_ptr<SendSaveAttackListEvent::ServerData> SendSaveAttackListEvent::Data() {
  return recordOf<ServerData>(RecvData());
}

DESCRIBE(SendSaveAttackListEvent::ServerData) { FIELDS(code, msg, oppos); }

DESCRIBE(SendSaveDefenseListEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendSaveDefenseListEvent::SetData(const std::vector<std::shared_ptr<BattlePet>>& lineup) {
  // The key is the same as for the attack line-up; the api_name is what tells the two lists apart.
  addJsonData("pet_battle_list",
              VqJson::JsonDataReflector::Instance()->getArrayFromGenericObject(lineup));
}

void SendSaveDefenseListEvent::SetChampionApiName() { addJsonData("api_name", champion_api_name); }

// Writes the same key as SetChampionApiName, so call just one of the two on a request.
void SendSaveDefenseListEvent::SetCrossChampionApiName() {
  addJsonData("api_name", crosschampion_api_name);
}

std::shared_ptr<QuvData::BaseServerData> SendSaveDefenseListEvent::Data() {
  return recordOf<QuvData::BaseServerData>(RecvData());
}

DESCRIBE(SendSearchOpposEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<SendSearchOpposEvent::ServerData> SendSearchOpposEvent::Data() {
  return recordOf<ServerData>(RecvData());
}

DESCRIBE(SendSearchOpposEvent::ServerData) { FIELDS(code, msg, oppos); }

DESCRIBE(SendStartPetPvpEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendStartPetPvpEvent::SetData(const std::vector<std::shared_ptr<BattlePet>>& lineup) {
  const auto opponent = PetManager::Instance()->OppoPvpData();
  // With no opponent the line-up is left out too, so PetManager must have its OppoPvpData before
  // this call.
  if (!opponent) return;
  // If the opponent has no info, the request is still filled, with an empty id.
  addJsonData("defence_uid", opponent->info ? opponent->info->uid : "");
  // The championship's start request sends its line-up as pet_attack_position, so the two setters
  // cannot share their keys.
  addJsonData("pet_battle_list",
              VqJson::JsonDataReflector::Instance()->getArrayFromGenericObject(lineup));
}

std::shared_ptr<SendStartPetPvpEvent::ServerData> SendStartPetPvpEvent::Data() {
  return recordOf<ServerData>(RecvData());
}

// target_status is the one field added to the base reply.
DESCRIBE(SendStartPetPvpEvent::ServerData, QuvData::BaseServerData) { FIELDS(target_status); }

}  // namespace QelPet
