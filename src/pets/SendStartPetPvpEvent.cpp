/*
 * Describes the pet PvP request events and the records their Data() methods are typed to return.
 * Each event names ZVSnsEvent as its base and lists api_name as a constant. The records come in
 * two shapes: some build on QuvData::BaseServerData and list only their own fields, others have no
 * base and list code and msg themselves. Method bodies consist of NOT_BUILT().
 */
#include "pets/SendStartPetPvpEvent.h"

namespace QelPet {

DESCRIBE(SendBuyPvpEnergyEvent::ServerData, QuvData::BaseServerData) { FIELDS(res, status); }

DESCRIBE(SendBuyPvpEnergyEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<SendBuyPvpEnergyEvent::ServerData> SendBuyPvpEnergyEvent::Data() { NOT_BUILT(); }

// Lists the same two fields as SendBuyPvpEnergyEvent::ServerData, yet the types are unrelated
// apart from their base, so a pointer to one does not convert to the other.
DESCRIBE(SendClearPvpCdEvent::ServerData, QuvData::BaseServerData) { FIELDS(res, status); }

DESCRIBE(SendClearPvpCdEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<SendClearPvpCdEvent::ServerData> SendClearPvpCdEvent::Data() { NOT_BUILT(); }

DESCRIBE(SendGetPetPvpStatusEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// Typed to return PetPvpStatusData directly, with no ServerData record belonging to this event.
std::shared_ptr<PetPvpStatusData> SendGetPetPvpStatusEvent::Data() { NOT_BUILT(); }

DESCRIBE(SendPetPvpEnterEvent, ZVSnsEvent) { CONSTANTS(api_name); }

DESCRIBE(SendSaveAttackListEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// The const reference keeps the list itself from being changed, but the shared pointers in it
// still give write access to the caller's BattlePet objects.
void SendSaveAttackListEvent::SetData(const std::vector<std::shared_ptr<BattlePet>>& /*lineup*/) {
  NOT_BUILT();
}

void SendSaveAttackListEvent::SetChampionApiName() { NOT_BUILT(); }

std::shared_ptr<SendSaveAttackListEvent::ServerData> SendSaveAttackListEvent::Data() {
  NOT_BUILT();
}

// SendSearchOpposEvent::ServerData lists the same three fields as a separate type, so a field
// added for both has to be added twice.
DESCRIBE(SendSaveAttackListEvent::ServerData) { FIELDS(code, msg, oppos); }

DESCRIBE(SendSaveDefenseListEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendSaveDefenseListEvent::SetData(const std::vector<std::shared_ptr<BattlePet>>& /*lineup*/) {
  NOT_BUILT();
}

void SendSaveDefenseListEvent::SetChampionApiName() { NOT_BUILT(); }

// This event has two methods for choosing an API name, where SendSaveAttackListEvent has just
// SetChampionApiName.
void SendSaveDefenseListEvent::SetCrossChampionApiName() { NOT_BUILT(); }

// Typed as the plain base record, so a caller sees only what QuvData::BaseServerData offers.
std::shared_ptr<QuvData::BaseServerData> SendSaveDefenseListEvent::Data() { NOT_BUILT(); }

DESCRIBE(SendSearchOpposEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<SendSearchOpposEvent::ServerData> SendSearchOpposEvent::Data() { NOT_BUILT(); }

DESCRIBE(SendSearchOpposEvent::ServerData) { FIELDS(code, msg, oppos); }

DESCRIBE(SendStartPetPvpEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendStartPetPvpEvent::SetData(const std::vector<std::shared_ptr<BattlePet>>& /*lineup*/) {
  NOT_BUILT();
}

std::shared_ptr<SendStartPetPvpEvent::ServerData> SendStartPetPvpEvent::Data() { NOT_BUILT(); }

DESCRIBE(SendStartPetPvpEvent::ServerData, QuvData::BaseServerData) { FIELDS(target_status); }

}  // namespace QelPet
