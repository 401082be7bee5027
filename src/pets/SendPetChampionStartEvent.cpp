/*
 * Defines the requests of a pet championship: qualifier preparation, then entering, starting,
 * command calls and the result. Each of these has its own api_name and a Data call for the typed
 * reply. The cross-champion events derive from the last four and add only a constructor, so their
 * setters and Data calls are inherited.
 */
#include "pets/SendPetChampionStartEvent.h"

namespace QelPet {

DESCRIBE(SendQualifierPrepareEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// Returns opponent data, while the enter, start and command events share the general
// BaseServerData reply.
std::shared_ptr<Championship::PetQualifierOppoData> SendQualifierPrepareEvent::Data() {
  NOT_BUILT();
}

DESCRIBE(SendPetChampionEnterEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendPetChampionEnterEvent::SetData() { NOT_BUILT(); }

std::shared_ptr<QuvData::BaseServerData> SendPetChampionEnterEvent::Data() { NOT_BUILT(); }

DESCRIBE(SendPetChampionStartEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// The lineup is needed at the start request; entering takes no arguments.
void SendPetChampionStartEvent::SetData(const std::vector<std::shared_ptr<BattlePet>>& /*lineup*/) {
  NOT_BUILT();
}

std::shared_ptr<QuvData::BaseServerData> SendPetChampionStartEvent::Data() { NOT_BUILT(); }

DESCRIBE(SendPetChampionCmdcallsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// Takes the same three ints in the same order as the result event's SetData, plus the log. Swapped
// ints would still compile, so keep star, attackPetDead, defencePetDead in that order.
void SendPetChampionCmdcallsEvent::SetLog(int /*star*/, int /*attackPetDead*/,
                                          int /*defencePetDead*/,
                                          const std::shared_ptr<JsonMap>& /*log*/) {
  NOT_BUILT();
}

std::shared_ptr<QuvData::BaseServerData> SendPetChampionCmdcallsEvent::Data() { NOT_BUILT(); }

DESCRIBE(SendPetChampionResultEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendPetChampionResultEvent::SetData(int /*star*/, int /*attackPetDead*/,
                                         int /*defencePetDead*/) {
  NOT_BUILT();
}

// Has its own result type, so callers get the championship result without casting from
// BaseServerData.
std::shared_ptr<Championship::PetChampionResultData> SendPetChampionResultEvent::Data() {
  NOT_BUILT();
}

// Describes no api_name of its own, which leaves the constructor as the place where this variant
// can differ from its base.
DESCRIBE(SendPetCrossChampionCmdcallsEvent, SendPetChampionCmdcallsEvent) {}

SendPetCrossChampionCmdcallsEvent::SendPetCrossChampionCmdcallsEvent() { NOT_BUILT(); }

DESCRIBE(SendPetCrossChampionEnterEvent, SendPetChampionEnterEvent) {}

SendPetCrossChampionEnterEvent::SendPetCrossChampionEnterEvent() { NOT_BUILT(); }

// Being a SendPetChampionResultEvent, it can be filled through the same SetData and passed to code
// written for the ordinary result.
DESCRIBE(SendPetCrossChampionResultEvent, SendPetChampionResultEvent) {}

SendPetCrossChampionResultEvent::SendPetCrossChampionResultEvent() { NOT_BUILT(); }

DESCRIBE(SendPetCrossChampionStartEvent, SendPetChampionStartEvent) {}

// Runs after the SendPetChampionStartEvent constructor, so values set here replace those the base
// has set.
SendPetCrossChampionStartEvent::SendPetCrossChampionStartEvent() { NOT_BUILT(); }

}  // namespace QelPet
