/*
 * Describes the seven mimic war events, each a ZVSnsEvent that lists api_name as a constant. Three
 * of them take input through SetData, and results are read through Data. Five share
 * MimicSummaryData as their result type, while the start and log events have result types of their
 * own.
 */
#include "modes/StartMimicWarEvent.h"

namespace MimicWar {

DESCRIBE(MimicGetPlayerStatusEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// Returns a reference to the pointer, so a caller that needs the summary later should copy the
// shared_ptr rather than keep the reference.
const std::shared_ptr<MimicSummaryData>& MimicGetPlayerStatusEvent::Data() { NOT_BUILT(); }

DESCRIBE(MimicSearchOpponentEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void MimicSearchOpponentEvent::SetData(
    const std::vector<std::shared_ptr<MimicAvatar>>& /*attack_hero_list*/) {
  NOT_BUILT();
}

const std::shared_ptr<MimicSummaryData>& MimicSearchOpponentEvent::Data() { NOT_BUILT(); }

DESCRIBE(MimicLockOpponentEvent, ZVSnsEvent) { CONSTANTS(api_name); }

const std::shared_ptr<MimicSummaryData>& MimicLockOpponentEvent::Data() { NOT_BUILT(); }

DESCRIBE(MimicChangeBufEvent, ZVSnsEvent) { CONSTANTS(api_name); }

const std::shared_ptr<MimicSummaryData>& MimicChangeBufEvent::Data() { NOT_BUILT(); }

DESCRIBE(MimicBuyChallengeEvent, ZVSnsEvent) { CONSTANTS(api_name); }

const std::shared_ptr<MimicSummaryData>& MimicBuyChallengeEvent::Data() { NOT_BUILT(); }

DESCRIBE(StartMimicWarEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void StartMimicWarEvent::SetData(
    const std::vector<std::shared_ptr<MimicAvatar>>& /*attack_hero_list*/) {
  NOT_BUILT();
}

// Returned by value, so the caller gets its own share of the data, unlike the summary events,
// which hand out a reference.
std::shared_ptr<MimicReadyData> StartMimicWarEvent::Data() { NOT_BUILT(); }

DESCRIBE(GetMimicWarLogEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// Takes the id of one battle, where the search and start events take a hero list.
void GetMimicWarLogEvent::SetData(const std::string& /*battle_id*/) { NOT_BUILT(); }

std::shared_ptr<MimicWarData> GetMimicWarLogEvent::Data() { NOT_BUILT(); }

}  // namespace MimicWar
