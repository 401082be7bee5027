/*
 * Describes the login's combined event and defines the accessors for its parts. Some parts come as
 * JSON maps, others as typed objects.
 */
#include "net/NewLoginCmdCallsEvent.h"

DESCRIBE(NewLoginCmdCallsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void NewLoginCmdCallsEvent::SetCmdCallsData() { NOT_BUILT(); }

// The key is given by the caller here, while the getters below take no argument and are each named
// for one part, in the same map type.
std::shared_ptr<JsonMap> NewLoginCmdCallsEvent::GetDataByKey(const std::string& /*key*/) {
  NOT_BUILT();
}

std::shared_ptr<JsonMap> NewLoginCmdCallsEvent::GetItems() { NOT_BUILT(); }

std::shared_ptr<JsonMap> NewLoginCmdCallsEvent::GetRoleVar() { NOT_BUILT(); }

std::shared_ptr<JsonMap> NewLoginCmdCallsEvent::GetAchievements() { NOT_BUILT(); }

std::shared_ptr<JsonMap> NewLoginCmdCallsEvent::GetMissions() { NOT_BUILT(); }

std::shared_ptr<JsonMap> NewLoginCmdCallsEvent::GetShops() { NOT_BUILT(); }

std::shared_ptr<JsonMap> NewLoginCmdCallsEvent::GetSinglePlayData() { NOT_BUILT(); }

std::shared_ptr<JsonMap> NewLoginCmdCallsEvent::GetPetSinglePlayData() { NOT_BUILT(); }

std::shared_ptr<JsonMap> NewLoginCmdCallsEvent::GetUserChallenge() { NOT_BUILT(); }

// The vector is returned by value, but its elements are shared: changing the list leaves other
// lists alone, whereas changing an element shows wherever it is held.
std::vector<std::shared_ptr<Conf::AccelerateData>> NewLoginCmdCallsEvent::GetAccBuildings() {
  NOT_BUILT();
}

// From here on the results are typed objects behind shared pointers, so a caller can keep one for
// as long as it needs.
std::shared_ptr<LadderConfgData> NewLoginCmdCallsEvent::GetUpwardConfig() { NOT_BUILT(); }

std::shared_ptr<QuvData::IntegratedTrainingData> NewLoginCmdCallsEvent::GetTrainingData() {
  NOT_BUILT();
}

std::shared_ptr<SendGetEquipsEvent_EquipsData> NewLoginCmdCallsEvent::GetEquips() { NOT_BUILT(); }

std::shared_ptr<SendGetProfileEvent_GetProfileData> NewLoginCmdCallsEvent::GetProfile() {
  NOT_BUILT();
}

std::shared_ptr<QelTut::QelTutorialData> NewLoginCmdCallsEvent::TutorialData() { NOT_BUILT(); }

std::shared_ptr<QelTut::UnionHelpStatusData> NewLoginCmdCallsEvent::HelpData() { NOT_BUILT(); }

std::shared_ptr<QuvData::TombstoneData> NewLoginCmdCallsEvent::Tombstone() { NOT_BUILT(); }
