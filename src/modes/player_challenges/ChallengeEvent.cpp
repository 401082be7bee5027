/*
 * Builds the requests around a challenge and reads their replies. The uploads take the opponent's
 * GUID from PlayerManager, so it must be set before they are filled. ChallengeEvent and
 * PvpInfoEvent keep the record they read first, whereas PvpEndBattleEvent reads its reply again on
 * each call.
 */
#include "modes/player_challenges/ChallengeEvent.h"

#include "battle_session/requests/EndBattleEvent.h"
#include "battle_session/requests/SaveBattleLogEvent.h"
#include "core/json/JsonDataReflector.h"
#include "core/json/ServerNameAttribute.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "modes/player_challenges/ChallengeInfo.h"
#include "net/requests/Reply.h"
#include "shop/vip/VipData.h"

namespace Pvp {

DESCRIBE(ChallengeEvent::BattleData) {
  FIELDS(opponent_id, battle_id, attack, beattack, attack_honor, extra_awards);
}

DESCRIBE(ChallengeEvent::PvpData) {
  FIELDS(code, times, info, svRes, privilege, challenge_times);
  // The server calls these two fields "data" and "res"; without the marks they would be looked for
  // under the names used here.
  MARK(info, ServerNameAttribute{"data"});
  MARK(svRes, ServerNameAttribute{"res"});
}

DESCRIBE(ChallengeEvent, ZVSnsEvent) { CONSTANTS(api_name); }

const std::shared_ptr<ChallengeEvent::PvpData>& ChallengeEvent::Data() {
  if (!mDcData) {
    mDcData =
        VqJson::JsonDataReflector::Instance()->getCustomObjectFromJsonData<PvpData>(RecvData());
  }
  return mDcData;
}

DESCRIBE_ENUM(ChallengeEvent::ChallengeErr) {
  MEMBERS(Pvp_None, Pvp_PlayerBeAttack, Pvp_OppInBattle, Pvp_OppBeAttacked, Pvp_NoMoney,
          Pvp_MoreDefeateds, Pvp_InSheild, Pvp_OutOfChallenge);
}

DESCRIBE(PvpBattleLogEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void PvpBattleLogEvent::SetBattleData(int star, int score) {
  addJsonData("replay", SaveBattleLogEvent::NewSetBattleLog());
  addJsonData("result", EndBattleEvent::NewResultData(false));
  addJsonData("uid", PlayerManager::instance()->Opponent->GUID);
  addJsonData("star", star);
  addJsonData("score", score);
}

DESCRIBE(PvpEndBattleEvent, ZVSnsEvent) {}

void PvpEndBattleEvent::SetStatusData(UserStatus status) {
  static constexpr const char* names[] = {"online", "offline", "shield", "onattack"};
  // This request describes no api_name constant as the others here do, so it puts the name into
  // its data itself.
  addJsonData("api_name", api_name);
  // The names are indexed by UserStatus and must keep its order. A status outside the range is
  // left out, while the request still carries the opponent.
  if (status >= US_Online && status <= US_OnAttack) addJsonData("status", names[status]);
  addJsonData("uid", PlayerManager::instance()->Opponent->GUID);
}

std::shared_ptr<ChallengeEvent_PvpData> PvpEndBattleEvent::Data() {
  return recordOf<ChallengeEvent_PvpData>(RecvData());
}

DESCRIBE(PvpSaveBattleMapEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void PvpSaveBattleMapEvent::setData() { SaveBattleMapEvent::SetBattleMapData(*SendData()); }

DESCRIBE(PvpInfoEvent, ZVSnsEvent) { CONSTANTS(api_name); }

const std::shared_ptr<ChallengeInfo>& PvpInfoEvent::Data() {
  if (!mPvpData) {
    mPvpData = VqJson::JsonDataReflector::Instance()->getCustomObjectFromJsonData<ChallengeInfo>(
        RecvData());
  }
  return mPvpData;
}

}  // namespace Pvp
