/*
 * Describes three single-challenge events. The map and start events take a challenge id through
 * SetData, and each event exposes its reply through Data. Two replies are nested ServerData types,
 * while the map event returns a Conf::ChallengeMapData.
 */
#include "pets/PetGetSingleChallengeDataEvent.h"

namespace QelPet {

DESCRIBE(PetGetSingleChallengeDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// The return type is written in full because it is looked up before the class scope of Data is
// entered.
std::shared_ptr<PetGetSingleChallengeDataEvent::ServerData> PetGetSingleChallengeDataEvent::Data() {
  NOT_BUILT();
}

DESCRIBE(PetGetSingleChallengeDataEvent::ServerData) { FIELDS(code, singleChallengeData); }

DESCRIBE(PetSingleMapEvents, ZVSnsEvent) { CONSTANTS(api_name); }

void PetSingleMapEvents::SetData(const std::string& /*challengeId*/) { NOT_BUILT(); }

std::shared_ptr<Conf::ChallengeMapData> PetSingleMapEvents::Data() { NOT_BUILT(); }

DESCRIBE(PetStartSingleChallengeEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void PetStartSingleChallengeEvent::SetData(const std::string& /*challengeId*/) { NOT_BUILT(); }

std::shared_ptr<PetStartSingleChallengeEvent::ServerData> PetStartSingleChallengeEvent::Data() {
  NOT_BUILT();
}

// Carries a message where the other ServerData carries singleChallengeData; the shared name does
// not make them the same type.
DESCRIBE(PetStartSingleChallengeEvent::ServerData) { FIELDS(code, message); }

}  // namespace QelPet
