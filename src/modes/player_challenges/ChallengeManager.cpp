/*
 * Leads a challenge from the request to the return home. ChallengePlayer asks the server; once it
 * agrees, clouds close over the scene, StartPvpBattle notes the battle and the opponent's base is
 * fetched, and OpponentHandler hands that base over for the attack. SaveChallengeLog and EndBattle
 * report back afterwards. Replies arrive through Process, and the listener added with the
 * challenge is removed by the reply to EndBattle.
 */
#include "modes/player_challenges/ChallengeManager.h"

#include "alliance/guild/GuildRankData.h"
#include "api/items/SendGetEquipsEvent.h"
#include "api/player/SetRoleVatEvent.h"
#include "battle_session/replay/BattleData.h"
#include "battle_session/requests/GetOpponentOrNpcRoleVarEvent.h"
#include "game/AtHand.h"
#include "game/player/PlayerCastleArmy.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QuvGameManager.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "l10n/LangMappingKeys.h"
#include "modes/player_challenges/ChallengeEvent.h"
#include "net/requests/AskBackend.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGameManager.h"
#include "shop/vip/VipAssets.h"
#include "shop/vip/VipData.h"
#include "ui/dialogs/CloudFadeUI.h"

namespace Pvp {

DESCRIBE(ChallengeManager, AbstractManager) {}

Ref<ChallengeManager> ChallengeManager::Instance() { return Init<ChallengeManager>(); }

void ChallengeManager::ChallengePlayer(const std::shared_ptr<PlayerRankData>& opponent) {
  // A second tap is ignored while a challenge is still under way.
  if (GetSendEvent<ChallengeEvent>()) return;
  ZVSnsProxy::Instance()->addListener({this, &ChallengeManager::snsReceived});
  const auto evt = std::make_shared<ChallengeEvent>();
  evt->setData(opponent->UID);
  AskEvent(evt);
}

static void takeBattle(const ChallengeEvent::BattleData& told) {
  const PlayerManager* manager = PlayerManager::instance();
  // The GUID noted here is what the battle log and the end of the battle later send as "uid".
  manager->Opponent->GUID = told.opponent_id;
  BattleData& battle = *manager->battleData;
  battle.BattleID = told.battle_id;
  battle.AttackPoints = told.attack;
  battle.BeAttackPoints = told.beattack;
  battle.WarPoints = told.attack_honor;
  battle.ExtraAwards = told.extra_awards;
}

void ChallengeManager::StartPvpBattle(const ChallengeEvent::BattleData& told) {
  QuvGameManager::instance()->BuildToChallenge();
  takeBattle(told);
  GetOpponentRoleData();
}

void ChallengeManager::GetOpponentRoleData() {
  const auto evt = std::make_shared<GetOpponentEvent>();
  evt->setData();
  SendEvent(evt);
}

void ChallengeManager::SaveChallengeLog(int star, int score) {
  const auto evt = std::make_shared<PvpBattleLogEvent>();
  evt->SetBattleData(star, score);
  SendEvent(evt);
}

// The way home opens with the reply.
void ChallengeManager::EndBattle() {
  *SetRoleVatEvent::sReceived = false;
  const auto evt = std::make_shared<PvpEndBattleEvent>();
  evt->SetStatusData(US_Offline);
  SendEvent(evt);
}

void ChallengeManager::Clear() { AbstractManager::Clear(); }

// Sorts replies by their type. The battle log needs no answer beyond telling of a refusal, and
// other types are ignored.
void ChallengeManager::Process(const std::shared_ptr<ZVSnsEvent>& evt) {
  if (std::dynamic_pointer_cast<ChallengeEvent>(evt)) return ChallengeHandler(evt);
  if (std::dynamic_pointer_cast<GetOpponentEvent>(evt)) return OpponentHandler(evt);
  if (std::dynamic_pointer_cast<PvpBattleLogEvent>(evt)) return tellRefusal(*evt);
  if (const auto end = std::dynamic_pointer_cast<PvpEndBattleEvent>(evt)) EndBattleHandler(*end);
}

void ChallengeManager::ChallengeHandler(const std::shared_ptr<ZVSnsEvent>& evt) {
  const int code = evt->CodeErr();
  if (code != 0) {
    using Conf::LangMappingKeys;
    // The code's enum name is the key of its text: -4 becomes "Pvp_NoMoney". When no text is
    // found, the general network message shows the number instead.
    const std::string key = enumText(static_cast<ChallengeEvent::ChallengeErr>(code));
    const std::string reason = LangMappingKeys::GetString(key);
    return showRedTip(reason.empty() ? text::format(LangMappingKeys::WM_UserNetError(), {code})
                                     : reason);
  }
  const auto reply = std::static_pointer_cast<ChallengeEvent>(evt)->Data();
  // Checked before anything is changed, so the player's data stay as they were when there is no
  // battle to start.
  if (!reply->info) return Log::error("The challenge was accepted without a battle");
  SnsGameManager::instance()->battleType = SnsGameManager::BattleType::Challenge;
  PlayerData& player = ::player();
  if (reply->svRes) player.SyncServerData(*reply->svRes);
  if (const auto& privilege = reply->privilege) {
    player.vip->SetNumber(static_cast<VipAssets_PrivilegeType>(privilege->type), privilege->number);
  }
  // Taken from the server rather than counted up here, so both agree on how many challenges were
  // made.
  player.vip->challenge_times = reply->challenge_times;
  player.reinforcements->SetMilitaryList(evt->LuaRecvData()->get(PlayerCastleArmy::CastleKey));
  const Ref<CloudFadeUI> clouds = CloudFadeUI::instance();
  // Set before the fade starts, so its end cannot be missed. The lambda holds its own pointer to
  // the battle, which keeps it alive after the reply is gone.
  clouds->animEndDelegate = {this, [this, told = reply->info] { StartPvpBattle(*told); }};
  clouds->FadeIn();
}

void ChallengeManager::OpponentHandler(const std::shared_ptr<ZVSnsEvent>& evt) {
  if (evt->CodeErr() != 0) {  // there is no base to attack
    EndBattle();              // the opponent is free for others
    tellRefusal(*evt);
    return QuvGameManager::instance()->ReturnHome();
  }
  const auto opponent = std::static_pointer_cast<GetOpponentEvent>(evt);
  if (const auto items = opponent->BlessingData())
    BlessingItemManager::Instance()->UpdateItems(*items, false);
  opponent->InitBattleData();
  const auto base = opponent->BuildData();
  // Without a base an empty map is passed on.
  SnsGameManager::instance()->ReadyForChallenge(base ? *base : JsonMap());
}

void ChallengeManager::EndBattleHandler(PvpEndBattleEvent& evt) {
  // Resources and the challenge count are taken over only when the reply brings resources; what
  // follows happens either way, so the wait begun in EndBattle ends even without them.
  if (const auto told = evt.Data(); told->svRes) {
    PlayerData& player = ::player();
    player.SyncServerData(*told->svRes);
    player.vip->challenge_times = told->challenge_times;
  }
  *SetRoleVatEvent::sReceived = true;
  ZVSnsProxy::Instance()->removeListener({this, &ChallengeManager::snsReceived});
}

}  // namespace Pvp
