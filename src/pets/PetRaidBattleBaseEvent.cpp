/*
 * Defines the pet raid requests around one base event, which holds NotifyUi and Data, both typed
 * on ServerPetRaidModel. Five events derive from it, and they differ in their api_name constant
 * and in whether they have a SetData call.
 */
#include "pets/PetRaidBattleBaseEvent.h"

namespace QelPet {

// The base describes no api_name of its own; a new raid event has to list one, as its siblings do.
DESCRIBE(PetRaidBattleBaseEvent, ZVSnsEvent) {}

void PetRaidBattleBaseEvent::NotifyUi(const std::shared_ptr<ServerPetRaidModel>& /*model*/) {
  NOT_BUILT();
}

std::shared_ptr<ServerPetRaidModel> PetRaidBattleBaseEvent::Data() { NOT_BUILT(); }

DESCRIBE(GetPetRaidBattleStatusEvent, PetRaidBattleBaseEvent) { CONSTANTS(api_name); }

DESCRIBE(SendPetRaidBattleCmdCallsEvent, PetRaidBattleBaseEvent) { CONSTANTS(api_name); }

void SendPetRaidBattleCmdCallsEvent::SetData(int /*remain_hp*/) { NOT_BUILT(); }

DESCRIBE(SendPetRaidBattleEndEvent, PetRaidBattleBaseEvent) { CONSTANTS(api_name); }

// Takes giveUp beside remain_hp, where the command event passes remain_hp alone.
void SendPetRaidBattleEndEvent::SetData(int /*remain_hp*/, bool /*giveUp*/) { NOT_BUILT(); }

DESCRIBE(SendPetRaidBattleEnterEvent, PetRaidBattleBaseEvent) { CONSTANTS(api_name); }

DESCRIBE(SendPetRaidBattleReadyEvent, PetRaidBattleBaseEvent) { CONSTANTS(api_name); }

void SendPetRaidBattleReadyEvent::SetData(int /*current_level*/) { NOT_BUILT(); }

}  // namespace QelPet
