/*
 * Takes the server's answer about empire challenges, stores the player's numbers and, if mCheck is
 * set, starts the waiting battle or turns it away. response hands the code and data to
 * SetChallengeResponse, which updates the player first and calls beginBattle last, so the battle
 * begins with the new numbers in place. Two further events go with it, for buying a challenge and
 * for updating a result.
 */
#include "modes/GetChallengeData.h"

#include "alliance/GuildInfoData.h"
#include "channels/FlurryManager.h"
#include "game/PlayerData.h"
#include "game/PlayerManager.h"
#include "game/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/SnsGlobal.h"
#include "ui/CloudFadeUI.h"
#include "ui/PopupTips.h"

namespace EmpireChallengeEvents {

DESCRIBE(GetChallengeData, CommonSnsEvent) {}

void GetChallengeData::response(int code) { SetChallengeResponse(mCheck, code, mResponseData); }

// A battle waits behind the clouds for the server's word.
static void beginBattle(int code) {
  const char* refusal = nullptr;
  switch (code) {
    case 0:
      QuvGameManager::instance()->BuildToBattle();
      FlurryManager::Instance()->LogEvent(FlurryManager::FEvent::ChallengeEmpireDungeon);
      return;
    case -2:
    case -10:
      refusal = "IET_EMPIRECHALL_NOCOUNT";
      break;
    case -1:
      refusal = "HM_JOINGUILDTIP";
      break;
    default:
      // Codes without a tip of their own are left to MessageNeedReset, and the fade and the tip
      // below are skipped.
      SnsGlobal::instance()->MessageNeedReset(code, code);
      return;
  }
  CloudFadeUI::instance()->FadeOut();
  SnsGlobal::instance()->popupTips->PushTip(Conf::LangMappingKeys::GetString(refusal));
}

void GetChallengeData::SetChallengeResponse(bool bCheck, int code,
                                            const std::shared_ptr<JsonMap>& rcHs) {
  PlayerData& player = *PlayerManager::instance()->Player;
  const auto number = [&](const char* key) {
    // Without a map each number is 0.
    return rcHs ? ZVSnsEvent::jsEmptyToInt(rcHs->get(key)) : 0;
  };
  // These three codes take their counts from the answer. With usr_cnt 3 and need_ts 600, code -10
  // stores a count of 3 and a cooldown of 600, and code 0 the same count with a cooldown of 0. Any
  // other code, such as -1, stores 999, -1 and 86400 whatever the map holds.
  const bool told = code == 0 || code == -2 || code == -10;
  player.EmpireChallengeUpdateTimestamp = SnsGlobal::instance()->GetIntServerTime();
  player.EmpireChallengeCount = told ? number("usr_cnt") : 999;
  player.GuildInfo->EmpireChallengeDonateCount = told ? number("donate_cnt") : -1;
  player.EmpireChallengeCooldown = !told ? 86400 : code == -10 ? number("need_ts") : 0;
  if (bCheck) beginBattle(code);
}

DESCRIBE(PurchaseChallenge, CommonSnsEvent) {}

PurchaseChallenge::PurchaseChallenge(int outgo)
    : CommonSnsEvent("union.buyChallenge"), mOutgo(outgo) {
  NOT_BUILT();
}

void PurchaseChallenge::response(int /*code*/) { NOT_BUILT(); }

DESCRIBE(UpdateResult, CommonSnsEvent) {}

UpdateResult::UpdateResult(int /*g*/, int /*f*/, int /*d*/, int /*s*/,
                           const std::shared_ptr<LevelSaveData_Challenge>& /*challenge*/)
    : CommonSnsEvent("union.updateEmpireChallenge") {
  NOT_BUILT();
}

void UpdateResult::response(int /*code*/) { NOT_BUILT(); }

}  // namespace EmpireChallengeEvents
