/*
 * Sends the steps of a pet raid and reads their replies into a ServerPetRaidModel. The base class
 * holds the reading and the UI delegate; the derived classes add an api_name and, where needed,
 * arguments. Data does not call NotifyUi, so the code that handles a reply has to pass the model
 * on itself.
 */
#include "pets/requests/PetRaidBattleBaseEvent.h"

#include "net/requests/Reply.h"
#include "pets/requests/ServerPetRaidModel.h"

namespace QelPet {

DESCRIBE(PetRaidBattleBaseEvent, ZVSnsEvent) {}

void PetRaidBattleBaseEvent::NotifyUi(const std::shared_ptr<ServerPetRaidModel>& model) {
  mUiDlg(model);
}

std::shared_ptr<ServerPetRaidModel> PetRaidBattleBaseEvent::Data() {
  return recordOf<ServerPetRaidModel>(RecvData());
}

DESCRIBE(GetPetRaidBattleStatusEvent, PetRaidBattleBaseEvent) { CONSTANTS(api_name); }

DESCRIBE(SendPetRaidBattleCmdCallsEvent, PetRaidBattleBaseEvent) { CONSTANTS(api_name); }

void SendPetRaidBattleCmdCallsEvent::SetData(int remain_hp) { addJsonData("remain_hp", remain_hp); }

DESCRIBE(SendPetRaidBattleEndEvent, PetRaidBattleBaseEvent) { CONSTANTS(api_name); }

void SendPetRaidBattleEndEvent::SetData(int remain_hp, bool giveUp) {
  addJsonData("remain_hp", remain_hp);
  // Giving up counts only while remain_hp is above 0: (250, true) sends 1, but (0, true) and (250,
  // false) send -1. The "no" value is -1, not 0.
  addJsonData("is_giveup", giveUp && remain_hp > 0 ? 1 : -1);
}

DESCRIBE(SendPetRaidBattleEnterEvent, PetRaidBattleBaseEvent) { CONSTANTS(api_name); }

DESCRIBE(SendPetRaidBattleReadyEvent, PetRaidBattleBaseEvent) { CONSTANTS(api_name); }

void SendPetRaidBattleReadyEvent::SetData(int current_level) {
  addJsonData("current_level", current_level);
}

}  // namespace QelPet
