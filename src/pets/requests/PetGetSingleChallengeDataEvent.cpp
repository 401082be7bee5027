/*
 * Names the stage that a map or start request is for, and turns the replies about the pet dungeon
 * into records. The progress and start replies go straight through recordOf into their ServerData.
 * The map reply needs a second pass, in which its map and hero_list parts are read again from the
 * raw reply and checked for their kind.
 */
#include "pets/requests/PetGetSingleChallengeDataEvent.h"

#include "config/modes/ChallengeMapData.h"
#include "net/requests/Reply.h"
#include "net/session/SnsGlobal.h"
#include "pets/collection/PetDungeonData.h"

namespace QelPet {

DESCRIBE(PetGetSingleChallengeDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<PetGetSingleChallengeDataEvent::ServerData> PetGetSingleChallengeDataEvent::Data() {
  return recordOf<ServerData>(RecvData());
}

DESCRIBE(PetGetSingleChallengeDataEvent::ServerData) { FIELDS(code, singleChallengeData); }

DESCRIBE(PetSingleMapEvents, ZVSnsEvent) { CONSTANTS(api_name); }

void PetSingleMapEvents::SetData(const std::string& challengeId) {
  addJsonData("challenge_id", challengeId);
}

std::shared_ptr<Conf::ChallengeMapData> PetSingleMapEvents::Data() {
  const auto stage = recordOf<Conf::ChallengeMapData>(RecvData());
  const JsonValue map = partOf(RecvData(), "map"), heroes = partOf(RecvData(), "hero_list");
  // Only an object is converted by ToLocalBuildFormat and stored; for a part of another kind an
  // empty JsonValue replaces what the record had.
  stage->map =
      map.map() ? JsonValue(SnsGlobal::instance()->ToLocalBuildFormat(*map.map())) : JsonValue();
  // Stored only if it is a list, so a reader meets either a list or an empty value here.
  stage->hero_list = heroes.list() ? heroes : JsonValue();
  return stage;
}

DESCRIBE(PetStartSingleChallengeEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void PetStartSingleChallengeEvent::SetData(const std::string& challengeId) {
  addJsonData("challenge_id", challengeId);
}

std::shared_ptr<PetStartSingleChallengeEvent::ServerData> PetStartSingleChallengeEvent::Data() {
  return recordOf<ServerData>(RecvData());
}

DESCRIBE(PetStartSingleChallengeEvent::ServerData) { FIELDS(code, message); }

}  // namespace QelPet
