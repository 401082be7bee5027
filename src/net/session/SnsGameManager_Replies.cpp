// Replies that belong to no screen. What one means depends on the mode in which it arrives.
#include "alliance/window/EmpireAndRankUI.h"
#include "api/base/SetAndDeleteBuildDatas.h"
#include "api/items/SendGetEquipsEvent.h"
#include "api/player/GetRoleVatEvent.h"
#include "api/player/SetRoleVatEvent.h"
#include "battle_session/hud/BattleUI.h"
#include "battle_session/replay/BattleData.h"
#include "battle_session/replay/BattleLogData.h"
#include "battle_session/requests/ChangeStatusEvent.h"
#include "battle_session/requests/GetBattleResultEvent.h"
#include "battle_session/requests/GetOpponentOrNpcRoleVarEvent.h"
#include "battle_session/requests/SaveBattleLogEvent.h"
#include "battle_session/requests/SearchOpponentEvent.h"
#include "engine/time/Routine.h"
#include "game/AtHand.h"
#include "game/layouts/QELDataManager.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QuvGameManager.h"
#include "heroes/data/UIHeroSoulHintView.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/link/ReconnectViewUI.h"
#include "net/requests/AskBackend.h"
#include "net/session/CmdCallEvent.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "ui/dialogs/CloudFadeUI.h"

namespace {

using Evt = std::shared_ptr<ZVSnsEvent>;

// Yields null when the reply is of another type, so a caller can test for a type and take the
// reply in one condition.
template <class T>
std::shared_ptr<T> as(const Evt& evt) {
  return std::dynamic_pointer_cast<T>(evt);
}

// Looks at the type only and reads nothing, so it can still be asked after reading the same reply
// has thrown.
template <class... T>
bool isOneOf(const Evt& evt) {
  return (as<T>(evt) || ...);
}

// For requests whose reply only has to be read.
template <class... T>
bool readOne(const Evt& evt) {
  // What getData returns is dropped: true from here means that the type fitted, not that the
  // server agreed.
  const auto read = [](const auto& request) {
    if (request) request->getData();
    return request != nullptr;
  };
  // The fold ends with the first type that fits, so one reply is read at most once.
  return (read(as<T>(evt)) || ...);
}

std::string textOf(const char* key) { return Conf::LangMappingKeys::GetString(key); }

void tip(const char* key) { showRedTip(textOf(key)); }

// What the search and the revenge both tell of the opponent.
template <class T>
void takeOpponent(const T& found) {
  // Copies only what both replies carry. OnSearchReply adds the extra chest itself, and
  // OnRevengeReply sets loot and battle time back to zero.
  const PlayerManager* manager = PlayerManager::instance();
  manager->Opponent->GUID = found.opponet_id;
  BattleData& battle = *manager->battleData;
  battle.BattleID = found.battle_id;
  battle.AttackPoints = found.attackPoints;
  battle.BeAttackPoints = found.beAttackPoints;
  battle.WarPoints = found.warPoints;
  battle.ExtraAwards = found.extra_awards;
}

}  // namespace

// Returns true whatever the reply meant. An exception is not swallowed: the lock is released, the
// player is led home if need be, and then it goes on to the caller.
bool SnsGameManager::snsReceived(const Evt& evt) {
  try {
    ActOn(evt);
  } catch (...) {
    isLock = false;  // a switch that waited for this reply would lock the game in
    // Nor would there be a way out of a battle, a replay or a visit without what it should bring.
    if (toMode != MODE_Build && isOneOf<SearchOpponentEvent, GetRoleVatEvent, GetAllBuildDataEvent,
                                        GetOpponentOrNpcRoleVarEvent, GetBattleLogEvent>(evt)) {
      // Only for the types listed above. Any other reply that fails leaves the player in the mode
      // where he is.
      QuvGameManager::instance()->ReturnHome();
      TellNoOpponent();
    }
    throw;
  }
  return true;
}

// Apart from an upload's reply, which is read in every mode, the mode decides. The reply to a
// search that arrives in MODE_Build, for instance, matches no case and is dropped.
void SnsGameManager::ActOn(const Evt& evt) {
  if (const auto upload = as<CmdCallEvent>(evt)) {
    if (upload->getData()) onGemCheckComplete();
    // Comes after getData, which has to read the reply first, but does not depend on what it
    // returned.
    QuvUI::UIHeroSoulHintView::Open(upload->HeroSoulData());
  }
  switch (toMode) {
    case MODE_Build:
      if (as<AttackAppointPlayerEvent>(evt)) OnRevengeReply(evt);
      break;
    case MODE_Battle:
      OnBattleReply(evt);
      break;
    case MODE_Friend:
      OnFriendReply(evt);
      break;
    case MODE_Replay:
      if (const auto log = as<GetBattleLogEvent>(evt)) {
        // Released before the log is read, so the lock is off whether the replay starts or the way
        // leads back to the city.
        isLock = false;
        battleType = BattleType::NormalBattle;  // and not that of the last battle
        log->getData() ? StartReplay() : QuvGameManager::instance()->ReplayToBuild();
      }
      break;
    case Mode_Challenge:
      // The flag is set only once getData has returned. If the reading throws, it keeps its value.
      if (readOne<GetBattleRoleVarEvent>(evt)) *SetRoleVatEvent::sReceived = true;
      break;
    default:
      break;
  }
}

// A battle is prepared in one of two ways. GetOpponentOrNpcRoleVarEvent brings opponent and base
// in one reply and leads straight to ReadyForBattle. GetRoleVatEvent brings the role alone, so the
// base is asked for next and arrives as GetAllBuildDataEvent.
void SnsGameManager::OnBattleReply(const Evt& evt) {
  if (const auto status = as<ChangeStatusEvent>(evt)) {
    if (isSearchNext) {
      // With isSearchNext set, the reply to the change of status is the cue for the next search,
      // in the same kind of battle as before.
      AutoMatchGame(isWorldBattle);
    } else {
      status->SyncHeroSoulStatus();
    }
  } else if (as<SearchOpponentEvent>(evt)) {
    OnSearchReply(evt);
  } else if (const auto role = as<GetRoleVatEvent>(evt)) {
    role->getData() ? GetOpponentMapData() : TellNoOpponent();
  } else if (readOne<GetBattleRoleVarEvent>(evt)) {
    *SetRoleVatEvent::sReceived = true;
  } else if (const auto opponent = as<GetOpponentOrNpcRoleVarEvent>(evt)) {
    // Tested before getData, so nothing of a refused reply is read.
    if (opponent->CodeErr() != 0) return TellNoOpponent();
    opponent->getData();
    if (const auto items = opponent->BlessingData())
      BlessingItemManager::Instance()->UpdateItems(*items, false);
    const auto base = opponent->BuildData();
    // A reply without a base is passed on as an empty map, since the pointer may be null.
    ReadyForBattle(base ? *base : JsonMap(), MODE_Battle);
  } else if (const auto base = as<GetAllBuildDataEvent>(evt)) {
    if (base->CodeErr() != 0) return TellNoOpponent();
    base->getData();
    ReadyForBattle(base->build_data ? *base->build_data : JsonMap(), MODE_Battle);
  }
}

// Without the other player there is no base to show. Whoever reads that gets home.
void SnsGameManager::TellNoOpponent() {
  // The loading ends here, so the lock that was held for it has to go before the dialog opens.
  isLock = false;
  const char* reason = toMode == MODE_Friend ? "WM_NO_VISIT" : "IRT_ERRORSTATUS";
  tellPlayer({this, &SnsGameManager::OnErrorGameStatus}, textOf(reason), "", textOf("DC_OK"));
}

// There are three outcomes: an opponent is found, the id "-1" starts another search, and any other
// refusal gives the search back and tells the player.
void SnsGameManager::OnSearchReply(const Evt& evt) {
  const auto search = as<SearchOpponentEvent>(evt);
  if (search->getData()) {
    takeOpponent(*search);
    PlayerManager::instance()->battleData->ExtraChest = search->extra_chest;
    // isLock is left alone on this path, because the battle is not ready before the reply to this
    // request has come.
    GetOpponentOrNpcRoleData();
    // Newest at the back. Were SearchQueueMax 3, a fourth id would push out the first.
    searchQueue.push_back(search->opponet_id);
    while (int(searchQueue.size()) > SearchQueueMax) searchQueue.erase(searchQueue.begin());
    QuvGameManager::instance()->battleUI->UpdateNextCost();
    // An earlier round that ended with "-1" may have opened this window.
    ReconnectViewUI::Close();
    return;
  }
  // takeOpponent was not reached, so the id of the opponent before would otherwise remain.
  PlayerManager::instance()->Opponent->GUID = "-1";
  isLock = false;
  if (search->opponet_id == "-1") {
    ReconnectViewUI::Open();
    run(SearchAgain(isWorldBattle).named("SearchAgain"));
    return;
  }
  // Not reached for "-1", where the same search goes on.
  giveBackSearch();
  // "-3" gives IRT_BeChallenged. Every other id that gets here, an empty one too, gives
  // IRT_ERRORSTATUS.
  const char* reason = search->opponet_id == "-3" ? "IRT_BeChallenged" : "IRT_ERRORSTATUS";
  tellPlayer({this, &SnsGameManager::OnErrorGameStatus}, textOf(reason), "", textOf("DC_OK"));
}

// On agreement the battle's data is set first, and the change of mode follows when the clouds have
// closed. A refusal changes nothing and only shows a message.
void SnsGameManager::OnRevengeReply(const Evt& evt) {
  const auto revenge = as<AttackAppointPlayerEvent>(evt);
  if (!revenge->getData()) {
    // The cases exclude one another, so at most one message appears: "onshield" shows the tip
    // about the shield, while an empty status leaves the explanation to tellRefusal.
    const std::string& status = revenge->target_status;
    if (status == "online") tip("SCM_NOATTACKFORONLINE");
    if (status == "onattack") tip("SCM_NOATTACKFORUNDERATTACK");
    if (status == "onshield") tip("SCM_NOATTACKFORSHIELD");
    if (status.empty()) tellRefusal(*revenge);
    return;
  }
  takeOpponent(*revenge);
  PlayerManager* manager = PlayerManager::instance();
  // battleData is used again from battle to battle and takeOpponent does not touch these three, so
  // they would still hold the values of the last one.
  manager->battleData->LootGold = manager->battleData->LootOil = 0;
  manager->battleData->BattleTime = 0;
  // The player's own shield is given up only here, after the server has agreed to the attack.
  if (manager->Player->GetShieldTime() > 0) SnsGlobal::instance()->ClearPlayerShield();
  for (const auto& battle : manager->battleLog) {
    // The log at hand was loaded before this attack, so the entry is marked here. The loop does
    // not stop at a hit.
    if (battle->BattleId == AttackBattleID) battle->IsRevenged = true;
  }
  QuvGameManager* game = QuvGameManager::instance();
  // Set before FadeIn, so that the end of this very animation finds it and goes on to the battle.
  CloudFadeUI::instance()->animEndDelegate = {game, &QuvGameManager::BuildToBattle};
  CloudFadeUI::instance()->FadeIn();
  if (game->empireAndRankUI) game->empireAndRankUI->call("OnCloseClick");
}

// A visit takes two replies: the role, which leads to the request for the base, and then the base
// itself.
void SnsGameManager::OnFriendReply(const Evt& evt) {
  if (const auto role = as<GetRoleVatEvent>(evt)) {
    role->getData() ? GetOpponentMapData() : TellNoOpponent();
  } else if (const auto base = as<GetAllBuildDataEvent>(evt)) {
    if (base->CodeErr() != 0) return TellNoOpponent();
    base->getData();
    const auto& owner = PlayerManager::instance()->Opponent;
    owner->BuildData = std::make_shared<JsonMap>(SnsGlobal::instance()->ToLocalBuildFormat(
        base->build_data ? *base->build_data : JsonMap()));
    QELDataManager::instance()->LoadFromString(owner->BuildData);
    // The mode is complete only with the base loaded. If converting or loading throws before this,
    // snsReceived releases the lock and leads home.
    changeModeCompleteDelegate(MODE_Friend);
    isLock = false;
  }
}
