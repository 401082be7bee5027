/*
 * Builds the requests of the championships and turns their replies into records. A caller creates
 * an event, sets what the server has to know, has it sent, and reads the record once the reply has
 * come. The setters add named fields to the request, while the getters work from RecvData and so
 * belong after the reply.
 */
#include "modes/championship/GetChampionshipDataEvent.h"

#include "api/items/SendGetEquipsEvent.h"
#include "base_ui/layout_editor/GetHomeMapSettingEvent.h"
#include "base_ui/layout_editor/VirtualSceneSimulator.h"
#include "modes/championship/ChampionBattleData.h"
#include "modes/championship/ChampionshipScoreBoardData.h"
#include "net/requests/Reply.h"

namespace Championship {

DESCRIBE(GetChampionshipDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// The event keeps no copy of the record, so callers ask once and hold on to the pointer.
std::shared_ptr<ChampionshipScoreBoardData> GetChampionshipDataEvent::Data() {
  return recordOf<ChampionshipScoreBoardData>(RecvData());
}

DESCRIBE(ChampionshipGetMapEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void ChampionshipGetMapEvent::SetTargetUid(const std::string& uid) { addJsonData("uid", uid); }

std::shared_ptr<ChampionBattleData> ChampionshipGetMapEvent::Data() {
  return recordOf<ChampionBattleData>(RecvData());
}

DESCRIBE(ChampionshipChallengeEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// The argument is a list of variable names and not a uid: it is sent as var_name.
void ChampionshipChallengeEvent::SetChallengeUid(const std::string& keys) {
  addJsonData("var_name", keys);
}

std::shared_ptr<ChampionBattleData> ChampionshipChallengeEvent::Data() {
  return recordOf<ChampionBattleData>(RecvData());
}

DESCRIBE(ChampionshipBuyChallengeEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<ChampionBuyData> ChampionshipBuyChallengeEvent::Data() {
  return recordOf<ChampionBuyData>(RecvData());
}

DESCRIBE(ChampionshipBuyPetChallengeEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<ChampionBuyData> ChampionshipBuyPetChallengeEvent::Data() {
  return recordOf<ChampionBuyData>(RecvData());
}

// A static constant is not virtual: the derived class declares its own and has to list it again.
DESCRIBE(CrossChampionBuyPetChallengeEvent, ChampionshipBuyPetChallengeEvent) {
  CONSTANTS(api_name);
}

DESCRIBE(GetPetQualifierLeaderBoardEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<PetQualifierScoreBoardData> GetPetQualifierLeaderBoardEvent::Data() {
  return recordOf<PetQualifierScoreBoardData>(RecvData());
}

DESCRIBE(GetPetCrossQualifierLeaderBoardEvent, GetPetQualifierLeaderBoardEvent) {
  CONSTANTS(api_name);
}

DESCRIBE(GetChampionshipMapSettingEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetChampionshipMapSettingEvent::SetData(const std::string& uid) { addJsonData("uid", uid); }

// mMapDt holds the record, so the reference is good for as long as the event lives; copy the
// pointer to keep the data longer.
const std::shared_ptr<GetHomeMapSettingEvent_MapData>&
GetChampionshipMapSettingEvent::ServerMapData() {
  return recordOnce(mMapDt, RecvData());
}

DESCRIBE(SaveChampionshipMapSettingEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SaveChampionshipMapSettingEvent::SetData(const std::string& uid, const JsonList& map) {
  addJsonData("mapSetting", map);
  addJsonData("uid", uid);
}

DESCRIBE(SaveAndApplyChampionshipMapSettingEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// Sends the same two fields as the plain save; the name of the request makes the difference.
void SaveAndApplyChampionshipMapSettingEvent::SetData(const std::string& uid, const JsonList& map) {
  addJsonData("mapSetting", map);
  addJsonData("uid", uid);
}

}  // namespace Championship
