/*
 * Keeps the single-play record, which PlayerManager holds, in step with the server. RequestAllData
 * creates or updates it as a whole, while the energy requests change single figures and then
 * inform the attack menu. Those requests and SetSinglePlayResponsed need the record to exist
 * already. GetSingleMapEvents leaves the record alone and turns its reply into the base of a
 * challenge.
 */
#include "modes/campaign/RequestAllData.h"

#include "battle_session/hud/BattleChooseUI.h"
#include "config/modes/ChallengeMapData.h"
#include "core/json/JsonDataReflector.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/ServerResData.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "modes/campaign/SinglePlayData.h"
#include "net/requests/Reply.h"
#include "net/session/SnsGlobal.h"

using VqJson::JsonDataReflector;

namespace SinglePlayEvents {

// Returns a reference to the manager's own pointer, so assigning to it replaces the stored record.
static std::shared_ptr<SinglePlayData>& record() { return PlayerManager::instance()->singleData; }

DESCRIBE(RequestAllData, CommonSnsEvent) {}

void RequestAllData::response(int /*code*/) {
  record() = ParseSinglePlayData(record(), mResponseData);
}

std::shared_ptr<SinglePlayData> RequestAllData::ParseSinglePlayData(
    const std::shared_ptr<SinglePlayData>& oldDt, const std::shared_ptr<JsonMap>& rcHs) {
  const auto told =
      JsonDataReflector::Instance()->getCustomObjectFromJsonData<SinglePlayData>(rcHs);
  // An existing record is updated in place, so whoever holds it sees the new values. The first
  // reply becomes the record itself. Either way the level data is refreshed afterwards.
  if (oldDt) oldDt->SyncServerData(*told);
  const std::shared_ptr<SinglePlayData> now = oldDt ? oldDt : told;
  now->RefreshLevelData();
  return now;
}

void RequestAllData::SetSinglePlayResponsed(const std::shared_ptr<JsonMap>& rcHs) {
  // A reply without a code, or with one other than 0, leaves the record as it is.
  if (!rcHs || !rcHs->contains("code") || jsToInt(rcHs->get("code")) != 0) return;
  SinglePlayData& data = *record();
  data.mLastRecoverTime = jsEmptyToInt(rcHs->get("last_recover_time"));
  data.mServerRecoverInterval = jsEmptyToInt(rcHs->get("recover_time"));
  data.mMaxEnergy = jsEmptyToInt(rcHs->get("max_energy"));
  data.mCurrentEnergy = jsEmptyToInt(rcHs->get("energy_num"));
  const auto listOf = [&](const char* key) {
    return JsonDataReflector::Instance()
        ->getCustomGenericObjectFromArray<SinglePlayData::ChallengeList>(rcHs->get(key));
  };
  // If the reply lacks challenge_data, the former list stays. RefreshLevelData runs after both
  // lists are in place.
  if (rcHs->contains("challenge_data")) data.challenge_data = listOf("challenge_data");
  data.level_data = listOf("level_data");
  data.RefreshLevelData();
}

DESCRIBE(RequestEnergyData, CommonSnsEvent) {}

void RequestEnergyData::response(int code) {
  if (code != 0) return CommonSnsEvent::response(code);
  record()->mLastRecoverTime = GetInteger("last_recover_time");
  record()->mCurrentEnergy = GetInteger("energy_num");
  // The record is written first, so the menu finds the new energy there. The menu must exist when
  // the reply comes.
  QuvGameManager::instance()->battleChooseUI->RequestEnergyDataReturn();
}

DESCRIBE(PurchaseEnergyData, CommonSnsEvent) {}

void PurchaseEnergyData::response(int code) {
  // A refusal need not tell how many gems are left.
  player().InitGem(recordOf<ServerResData>(mResponseData)->gem);
  // The gem balance has been applied by now for each code; the energy changes for code 0 alone.
  switch (code) {
    case 0:
      record()->mCurrentEnergy = GetInteger("energy_num");
      QuvGameManager::instance()->battleChooseUI->UpdateEnergyString(record()->mCurrentEnergy);
      break;
    case -2:
      showTip(Conf::LangMappingKeys::IBT_PURCHASEENERGYFAIL());
      break;
    default:
      CommonSnsEvent::response(code);
  }
}

DESCRIBE(GetSingleMapEvents, ZVSnsEvent) { CONSTANTS(api_name); }

void GetSingleMapEvents::SetData(const std::string& challengeId) {
  addJsonData("challenge_id", challengeId);
}

// Parses the reply anew on each call, so callers should keep the result, as EmpireChallengeCard
// does in its table row. The reflector fills the object first, and the base and the heroes are
// then set by hand.
std::shared_ptr<Conf::ChallengeMapData> GetSingleMapEvents::Data() {
  const auto data =
      JsonDataReflector::Instance()->getCustomObjectFromJsonData<Conf::ChallengeMapData>(
          RecvData());
  const std::shared_ptr<JsonMap> reply = RecvData();
  if (!reply) return data;
  // The base arrives in the server's layout and is converted to the local one. If "map" is not an
  // object, the reflector's value stays.
  if (const JsonMap* const base = reply->get("map").map()) {
    data->map = SnsGlobal::instance()->ToLocalBuildFormat(*base);
  }
  const JsonValue heroes = reply->get("hero_list");
  // Kept as raw JSON, and only if it really is a list.
  if (heroes.list()) data->hero_list = heroes;
  return data;
}

}  // namespace SinglePlayEvents
