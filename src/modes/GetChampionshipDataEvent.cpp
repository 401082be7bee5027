/*
 * Describes the championship events that get score boards, maps and battle data, buy challenges,
 * and get or save map settings. Each lists an api_name. Events about a certain player take the uid
 * through a setter, and those that bring data back give it out typed, through Data or
 * ServerMapData.
 */
#include "modes/GetChampionshipDataEvent.h"

namespace Championship {

DESCRIBE(GetChampionshipDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<ChampionshipScoreBoardData> GetChampionshipDataEvent::Data() { NOT_BUILT(); }

DESCRIBE(ChampionshipGetMapEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void ChampionshipGetMapEvent::SetTargetUid(const std::string& /*uid*/) { NOT_BUILT(); }

std::shared_ptr<ChampionBattleData> ChampionshipGetMapEvent::Data() { NOT_BUILT(); }

DESCRIBE(ChampionshipChallengeEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void ChampionshipChallengeEvent::SetChallengeUid(const std::string& /*keys*/) { NOT_BUILT(); }

std::shared_ptr<ChampionBattleData> ChampionshipChallengeEvent::Data() { NOT_BUILT(); }

DESCRIBE(ChampionshipBuyChallengeEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<ChampionBuyData> ChampionshipBuyChallengeEvent::Data() { NOT_BUILT(); }

DESCRIBE(ChampionshipBuyPetChallengeEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<ChampionBuyData> ChampionshipBuyPetChallengeEvent::Data() { NOT_BUILT(); }

// Derives from the event above and defines no Data here, so its result is ChampionBuyData too; it
// lists api_name for itself.
DESCRIBE(CrossChampionBuyPetChallengeEvent, ChampionshipBuyPetChallengeEvent) {
  CONSTANTS(api_name);
}

DESCRIBE(GetPetQualifierLeaderBoardEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<PetQualifierScoreBoardData> GetPetQualifierLeaderBoardEvent::Data() { NOT_BUILT(); }

// Shares the score board type of its base in the same way, again with its own api_name entry.
DESCRIBE(GetPetCrossQualifierLeaderBoardEvent, GetPetQualifierLeaderBoardEvent) {
  CONSTANTS(api_name);
}

DESCRIBE(GetChampionshipMapSettingEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetChampionshipMapSettingEvent::SetData(const std::string& /*uid*/) { NOT_BUILT(); }

// Returns a reference, unlike the Data methods here, which return a shared_ptr by value. Copy it
// to be sure of keeping the data once the event is gone.
const std::shared_ptr<GetHomeMapSettingEvent_MapData>&
GetChampionshipMapSettingEvent::ServerMapData() {
  NOT_BUILT();
}

DESCRIBE(SaveChampionshipMapSettingEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SaveChampionshipMapSettingEvent::SetData(const std::string& /*uid*/, const JsonList& /*map*/) {
  NOT_BUILT();
}

// Takes the same arguments as SaveChampionshipMapSettingEvent but does not derive from it, so a
// change to one does not reach the other. It also has an OnReceived step.
DESCRIBE(SaveAndApplyChampionshipMapSettingEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SaveAndApplyChampionshipMapSettingEvent::SetData(const std::string& /*uid*/,
                                                      const JsonList& /*map*/) {
  NOT_BUILT();
}

void SaveAndApplyChampionshipMapSettingEvent::OnReceived() { NOT_BUILT(); }

}  // namespace Championship
