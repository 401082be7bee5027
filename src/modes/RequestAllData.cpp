/*
 * Defines the single-play events. Those built on CommonSnsEvent receive a result code through
 * response, while GetSingleMapEvents is given a challenge id through SetData and exposes the map
 * through Data.
 */
#include "modes/RequestAllData.h"

namespace SinglePlayEvents {

DESCRIBE(RequestAllData, CommonSnsEvent) {}

void RequestAllData::response(int /*code*/) { NOT_BUILT(); }

// Const covers only the two pointers, not what they point to, so both the old data and the map
// could be edited through them.
std::shared_ptr<SinglePlayData> RequestAllData::ParseSinglePlayData(
    const std::shared_ptr<SinglePlayData>& /*oldDt*/, const std::shared_ptr<JsonMap>& /*rcHs*/) {
  NOT_BUILT();
}

void RequestAllData::SetSinglePlayResponsed(const std::shared_ptr<JsonMap>& /*rcHs*/) {
  NOT_BUILT();
}

DESCRIBE(RequestEnergyData, CommonSnsEvent) {}

void RequestEnergyData::response(int /*code*/) { NOT_BUILT(); }

DESCRIBE(PurchaseEnergyData, CommonSnsEvent) {}

void PurchaseEnergyData::response(int /*code*/) { NOT_BUILT(); }

// Derives from ZVSnsEvent directly and describes an api_name constant, unlike the other events
// here.
DESCRIBE(GetSingleMapEvents, ZVSnsEvent) { CONSTANTS(api_name); }

void GetSingleMapEvents::SetData(const std::string& /*challengeId*/) { NOT_BUILT(); }

std::shared_ptr<Conf::ChallengeMapData> GetSingleMapEvents::Data() { NOT_BUILT(); }

}  // namespace SinglePlayEvents
