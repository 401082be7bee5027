/*
 * Describes three defense pet events and the two records they share. Setting and cancelling are
 * both typed to return ServerDefensePet, while clearing the cooldown uses the derived
 * ServerClearDefensePetCd. Method bodies consist of NOT_BUILT().
 */
#include "pets/ServerDefensePet.h"

namespace QelPet {

DESCRIBE(ServerDefensePet, QuvData::BaseServerData) { FIELDS(pet_defense_list); }

// Only res is listed here; pet_defense_list comes from the ServerDefensePet base, so code written
// for that record also accepts this one.
DESCRIBE(ServerClearDefensePetCd, ServerDefensePet) { FIELDS(res); }

DESCRIBE(SendCancelDefensePetEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendCancelDefensePetEvent::SetData(const std::string& /*pet_id*/, int /*build_id*/) {
  NOT_BUILT();
}

std::shared_ptr<ServerDefensePet> SendCancelDefensePetEvent::Data() { NOT_BUILT(); }

DESCRIBE(SendClearDefensePetCdEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// Takes just the building id, where the set and cancel events also take a pet id in front of it.
void SendClearDefensePetCdEvent::SetData(int /*build_id*/) { NOT_BUILT(); }

std::shared_ptr<ServerClearDefensePetCd> SendClearDefensePetCdEvent::Data() { NOT_BUILT(); }

DESCRIBE(SendSetDefensePetEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendSetDefensePetEvent::SetData(const std::string& /*pet_id*/, int /*build_id*/) {
  NOT_BUILT();
}

std::shared_ptr<ServerDefensePet> SendSetDefensePetEvent::Data() { NOT_BUILT(); }

}  // namespace QelPet
