/*
 * Handles the server's answers about alliance challenges. GetChallengeData writes the counts and
 * the cooldown into the player's record; with its check set it then settles the waiting battle,
 * otherwise it refreshes the alliance window. PurchaseChallenge buys more challenges for gems and
 * asks for the counts again if they have moved on. UpdateResult reports a finished battle, takes
 * over the balances and items of the reply, and hands the outcome to the result window.
 */
#include "modes/alliance_challenges/GetChallengeData.h"

#include "alliance/guild/GuildInfoData.h"
#include "alliance/guild/GuildManager.h"
#include "alliance/window/EmpireAndRankUI.h"
#include "battle_session/hud/ResultUI.h"
#include "battle_session/scenes/BattleSceneManager.h"
#include "channels/sharing/FlurryManager.h"
#include "config/core/GameSettingsConfManager.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/layouts/LevelSaveData.h"
#include "game/player/PlayerData.h"
#include "game/player/ServerResData.h"
#include "game/scenes/QuvGameManager.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/Reply.h"
#include "net/session/SnsGlobal.h"
#include "ui/dialogs/CloudFadeUI.h"

namespace EmpireChallengeEvents {

DESCRIBE(GetChallengeData, CommonSnsEvent) {}

void GetChallengeData::response(int code) { SetChallengeResponse(mCheck, code, mResponseData); }

// A battle waits behind the clouds for the server's word.
static void beginBattle(int code) {
  const char* refusal = nullptr;
  switch (code) {
    case 0:
      goToBattle();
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
      // Codes without a text of their own go to MessageNeedReset and return before the clouds are
      // lifted.
      SnsGlobal::instance()->MessageNeedReset(code, code);
      return;
  }
  // Reached for -1, -2 and -10. The clouds closed before the request was sent, so a refusal has to
  // open them again.
  CloudFadeUI::instance()->FadeOut();
  showTip(Conf::LangMappingKeys::GetString(refusal));
}

void GetChallengeData::SetChallengeResponse(bool bCheck, int code,
                                            const std::shared_ptr<JsonMap>& rcHs) {
  PlayerData& player = ::player();
  const auto number = [&](const char* key) {
    // A missing reply gives 0 for each number instead of being read.
    return rcHs ? ZVSnsEvent::jsEmptyToInt(rcHs->get(key)) : 0;
  };
  // These three codes come with usable counts. For the others the fields get the fixed values 999,
  // -1 and 86400. The cooldown is read for -10 alone: code -10 with usr_cnt 3 and need_ts 600
  // stores 3 and 600, while codes 0 and -2 store a cooldown of 0.
  const bool told = code == 0 || code == -2 || code == -10;
  player.EmpireChallengeUpdateTimestamp = serverNow();
  player.EmpireChallengeCount = told ? number("usr_cnt") : 999;
  player.GuildInfo->EmpireChallengeDonateCount = told ? number("donate_cnt") : -1;
  player.EmpireChallengeCooldown = !told ? 86400 : code == -10 ? number("need_ts") : 0;
  // With a check the window is not refreshed. Begin has already asked it to close.
  if (bCheck) return beginBattle(code);
  const Ref<QuvGameManager> game = QuvGameManager::instance();
  if (game && game->empireAndRankUI) game->empireAndRankUI->ChallengesRefreshed();
}

DESCRIBE(PurchaseChallenge, CommonSnsEvent) {}

PurchaseChallenge::PurchaseChallenge(int outgo)
    : CommonSnsEvent("union.buyChallenge"), mOutgo(outgo) {
  // Sends the count this client knows. If the server answers -10, response fetches the current
  // one.
  SetJsonData("cnt", player().GuildInfo->EmpireChallengeDonateCount);
}

void PurchaseChallenge::response(int code) {
  PlayerData& player = ::player();
  // The gem balance is taken over before the code is examined, so a refusal corrects it too.
  player.InitGem(recordOf<ServerResData>(mResponseData)->gem);
  if (code == 0) {
    // After a success the count is raised locally, which spares another request.
    ++player.GuildInfo->EmpireChallengeDonateCount;
    FlurryManager::Instance()->LogEvent(FlurryManager::FEvent::DonateEmpire, "gem",
                                        std::to_string(mOutgo));
    return;
  }
  // Codes -5 to -2 share one text: -3, for example, reports too few gems. A code without a text
  // leaves refusal null and goes to the base class.
  const char* const refusal = code == -10                ? "IET_EMPIRECHALL_DONATEFAIL"
                              : code == -6               ? "IET_EMPIRECHALL_DONATE_FULL"
                              : code >= -5 && code <= -2 ? "SCM_NOTENOUGHDIOMAND"
                              : code == -1               ? "HM_JOINGUILDTIP"
                                                         : nullptr;
  if (!refusal) return CommonSnsEvent::response(code);
  showTip(Conf::LangMappingKeys::GetString(refusal));
  if (code == -10) CommonSnsEvent::Send<GetChallengeData>();  // somebody has bought one meanwhile
}

DESCRIBE(UpdateResult, CommonSnsEvent) {}

UpdateResult::UpdateResult(int g, int f, int d, int s,
                           const std::shared_ptr<LevelSaveData_Challenge>& challenge)
    : CommonSnsEvent("union.updateEmpireChallenge") {
  SetJsonData("gold", g);
  SetJsonData("oil", f);
  SetJsonData("gem", d);
  SetJsonData("star", s);
  SetJsonData("fought", int(BattleSceneManager::HasFought()));
  SetJsonData("id", challenge->UniqueId());
}

void UpdateResult::response(int code) {
  PlayerData& player = ::player();
  // With these codes the balances of the reply are applied, even when the result itself was
  // refused.
  const bool known = code == 0 || code == -1 || code == -2 || code == -5;
  const auto told = [this](const char* key) {
    return mResponseData && mResponseData->contains(key);
  };
  if (known) {
    const auto left = recordOf<ServerResData>(mResponseData);
    // A negative amount leaves the balance alone. Others are capped by the storage: 1200 gold with
    // a maximum of 1000 is stored as 1000. BattleLoot below is given the balances after this cap.
    if (left->gold >= 0) player.InitGold(std::min(left->gold, player.GetGoldMax()));
    if (left->oil >= 0) player.InitFood(std::min(left->oil, player.GetFoodMax()));
    player.InitGem(left->gem);
    if (Conf::GameSettingsConfManager::Instance()->HasToggle("HasCheckGoldFood")) {
      SnsGlobal::instance()->BattleLoot(player.GetGold(), player.GetFood());
    }
    // The count changes only if the reply names it; reading a missing key would not tell "absent"
    // from a number.
    if (told("usr_cnt")) player.EmpireChallengeCount = GetInteger("usr_cnt");
  }
  if (code == 0) {
    // Items are credited for code 0 alone. For other codes mLoots stays empty and the result
    // window gets a null item.
    if (told("items")) mLoots = ItemDataManager::deserializeItems(mResponseData->get("items"));
    for (const auto& item : mLoots) ItemDataManager::Instance()->setRecvItem(item);
    GuildManager::StarsWon(GetInteger("star"));
    FlurryManager::Instance()->LogEvent(FlurryManager::FEvent::DonateEmpireStar, "star",
                                        std::to_string(player.EmpireChallengeStars));
  } else if (known) {
    showTip(Conf::LangMappingKeys::GetString(code == -1 ? "HM_JOINGUILDTIP"
                                                        : "IET_EMPIRECHALL_NOCOUNT"));
  } else {
    CommonSnsEvent::response(code);
  }
  // The window may be gone by now. If it is there, it hears of failures as well as success, and
  // gets just the first item; Loots gives the whole list.
  const Ref<ResultUI> result = QuvGameManager::instance()->resultUI;
  if (result) result->ResultCome(code == 0, mLoots.empty() ? nullptr : mLoots[0]);
}

}  // namespace EmpireChallengeEvents
