// The opponent of an attack: searched for by the server, or chosen for a revenge.
#include "alliance/older_war/Attack.h"
#include "alliance/window/EmpireAndRankUI.h"
#include "battle_session/BattleKinds.h"
#include "battle_session/hud/BattleUI.h"
#include "battle_session/replay/BattleData.h"
#include "battle_session/replay/BattleLogData.h"
#include "battle_session/requests/ChangeStatusEvent.h"
#include "battle_session/requests/GetOpponentOrNpcRoleVarEvent.h"
#include "battle_session/requests/SearchOpponentEvent.h"
#include "engine/time/Routine.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/QELUtility.h"
#include "game/player/Opponent.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/Purse.h"
#include "game/scenes/QuvGameManager.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "net/link/ReconnectViewUI.h"
#include "net/requests/AskBackend.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "ui/dialogs/CloudFadeUI.h"

namespace {

// What the search and the revenge both tell of the opponent.
template <class T>
void takeOpponent(const T& found) {
  const PlayerManager* manager = PlayerManager::instance();
  manager->Opponent->GUID = found.opponet_id;
  BattleData& battle = *manager->battleData;
  battle.BattleID = found.battle_id;
  battle.AttackPoints = found.attackPoints;
  battle.BeAttackPoints = found.beAttackPoints;
  battle.WarPoints = found.warPoints;
  // ExtraChest is not copied here. OnSearchReply takes it from the search answer itself.
  battle.ExtraAwards = found.extra_awards;
}

// Every log entry with this id is marked. An id that is not in the log changes nothing.
void markRevenge(const std::string& battleID) {
  for (const auto& battle : PlayerManager::instance()->battleLog) {
    if (battle->BattleId == battleID) battle->IsRevenged = true;
  }
}

// What the search has cost that is under way. The price of the next one may come with its answer.
Static<int> searchPrice_;

// The last one that was asked for.
Static<std::shared_ptr<AttackAppointPlayerEvent>> revenge_;

}  // namespace

void SnsGameManager::AutoMatchGame(bool isWorldBattle) {
  *searchPrice_ = QELUtility::GetMatchCost(player().GetTownCenterLevel());
  // Lives to the end of the method, so the bound data and the search request both fall within its
  // scope.
  const SentTogether search;
  BindAllSendData();  // its price
  // searchQueue carries the ids of the opponents found lately, which OnSearchReply keeps up to
  // date.
  AskToBegin(requestWith<SearchOpponentEvent>(searchQueue, isWorldBattle),
             answerOf<SearchOpponentEvent>(
                 this, [this](const auto& answered) { OnSearchReply(*answered); }));
}

// A hit stores the opponent and goes on to ask for the base. A miss either tries again later or
// ends the search with the gold returned and a message.
void SnsGameManager::OnSearchReply(SearchOpponentEvent& search) {
  if (search.getData()) {
    takeOpponent(search);
    PlayerManager::instance()->battleData->ExtraChest = search.extra_chest;
    GetOpponentOrNpcRoleData();
    // The newest id goes to the back and the oldest leave from the front. With a limit of 3, A B C
    // becomes B C D once D is found.
    searchQueue.push_back(search.opponet_id);
    while (int(searchQueue.size()) > SearchQueueMax) searchQueue.erase(searchQueue.begin());
    QuvGameManager::instance()->battleUI->UpdateNextCost();
    ReconnectViewUI::Close();
    return;
  }
  PlayerManager::instance()->Opponent->GUID = "-1";
  isLock = false;
  // "-1" keeps the search alive: the reconnect view opens and the noted price stays, since nothing
  // is given back before the search has really ended.
  if (search.opponet_id == "-1") {
    ReconnectViewUI::Open();
    run(SearchAgain(isWorldBattle).named("SearchAgain"));
    return;
  }
  GiveBackSearch();
  ReconnectViewUI::Close();
  TellNoOpponent(search.opponet_id == "-3" ? "IRT_BeChallenged" : "IRT_ERRORSTATUS");
}

// Taking the price out and setting it to zero is one step, so a search is refunded once at most.
// With 250 noted, the first call earns 250 gold and a second one returns early.
void SnsGameManager::GiveBackSearch() {
  const int price = std::exchange(*searchPrice_, 0);
  if (price == 0) return;
  Purse::earn({RESOURCE_Gold, price},
              {.action = StatisticsLog::USE_RESOURCE_WHERE_LIST::FindOpponent});
}

Routine SnsGameManager::SearchAgain(bool isWorldBattle) {
  co_await seconds(5);
  // The player may have gone home meanwhile: an opponent found now would wait in vain.
  if (toMode != MODE_Battle || *SnsGlobal::isInResetMode) co_return;
  // AutoMatchGame notes the current match cost, but the repeat still belongs to the first search.
  // If 200 was noted and the cost is now 300, the next lines put 200 back, and a later refund
  // gives 200.
  const int paid = *searchPrice_;
  AutoMatchGame(isWorldBattle);
  *searchPrice_ = paid;
}

// Only leaves the present opponent. The new search starts in OnOpponentLeft, which sees
// isSearchNext. isLock turns a second press away until an answer or an error has released it.
void SnsGameManager::SearchNextOpponet() {
  if (isLock) return;
  isLock = true;
  isSearchNext = true;
  if (BattleKind::now().next == BattleKind::Next::FromAlliance) {
    CommonSnsEvent::Send<EWarEvent::ChangeOpponent>();
  } else {
    SnsGlobal::instance()->SetOpponentBattleEndStatus();
  }
  forgetOpponent();
  WaitStartTime = BattleStartTime = 0;  // the next opponent can be viewed as long as this one
  BattleViewMode = true;
  isBattleRealyStart = false;
}

void SnsGameManager::OnOpponentLeft(ChangeStatusEvent& answered) {
  // An answer that arrives after the player has left the battle must not start another search.
  if (toMode != MODE_Battle) return;
  isSearchNext ? AutoMatchGame(isWorldBattle) : answered.SyncHeroSoulStatus();
}

void SnsGameManager::GetOpponentOrNpcRoleData() {
  // A revenge has not been through takeOpponent yet, so its stored answer is copied now.
  // AttackPlayerWithID must have filled revenge_ before this runs.
  if (battleType == BattleType::AppointBattle) takeOpponent(**revenge_);
  const auto told = [this](const std::shared_ptr<GetOpponentOrNpcRoleVarEvent>& opponent) {
    if (opponent->CodeErr() != 0) {
      // Only a normal battle has a search to refund. Once the base has arrived, the price is
      // cleared below and the gold is spent for good.
      if (battleType == BattleType::NormalBattle) GiveBackSearch();
      return TellNoOpponent();
    }
    *searchPrice_ = 0;
    // Going into the attack ends a shield that is still running, and that change is sent before
    // the battle is prepared.
    if (player().GetShieldTime() > 0) {
      SnsGlobal::instance()->ClearPlayerShield();
      BindAllSendData();
    }
    // Marked only now that the opponent's data is here, so a failed load leaves the entry in the
    // log unrevenged.
    if (battleType == BattleType::AppointBattle) markRevenge(AttackBattleID);
    opponent->getData();
    if (const auto items = opponent->BlessingData())
      BlessingItemManager::Instance()->UpdateItems(*items, false);
    const auto base = opponent->BuildData();
    // Without building data the battle is prepared with an empty map.
    ReadyForBattle(base ? *base : JsonMap(), MODE_Battle);
  };
  AskToBegin(requestWith<GetOpponentOrNpcRoleVarEvent>(),
             answerOf<GetOpponentOrNpcRoleVarEvent>(this, told));
}

void SnsGameManager::TellNoOpponent() {
  TellNoOpponent(toMode == MODE_Friend ? "WM_NO_VISIT" : "IRT_ERRORSTATUS");
}

// Without the other player there is no base to show. Whoever reads that gets home.
void SnsGameManager::TellNoOpponent(const char* reason) {
  isLock = false;
  tellPlayer({this, &SnsGameManager::OnErrorGameStatus}, textOf(reason), "", textOf("DC_OK"));
}

void SnsGameManager::OnErrorGameStatus(bool /*ret*/) {
  const auto game = QuvGameManager::instance();
  // A visit and an attack have separate ways home, and toMode tells which one applies.
  toMode == MODE_Friend ? game->FriendToBuild() : game->BattleToBuild();
}

void SnsGameManager::OnNoOpponentFind(bool /*ret*/) { QuvGameManager::instance()->BattleToBuild(); }

void SnsGameManager::AttackPlayerWithID(const std::string& uid, const std::string& battleID,
                                        bool isWorldBattle) {
  battleType = BattleType::AppointBattle;
  AttackBattleID = battleID;
  // An empty battleID goes to the server as no value at all, not as an empty string.
  const auto request = requestWith<AttackAppointPlayerEvent>(
      uid, battleID.empty() ? std::nullopt : std::optional(battleID), isWorldBattle);
  askBackendForAnyAnswer(this, request, [this](const auto& answered) {
    *revenge_ = answered;
    // The answer is put into revenge_ first, because GetOpponentOrNpcRoleData reads it later, when
    // the battle is being loaded.
    OnRevengeReply(*answered);
  });
}

void SnsGameManager::OnRevengeReply(AttackAppointPlayerEvent& revenge) {
  if (!revenge.getData()) {
    const std::string& status = revenge.target_status;
    if (status == "online") showRedTip(textOf("SCM_NOATTACKFORONLINE"));
    if (status == "onattack") showRedTip(textOf("SCM_NOATTACKFORUNDERATTACK"));
    if (status == "onshield") showRedTip(textOf("SCM_NOATTACKFORSHIELD"));
    // No status means the refusal says nothing about the target, so the general message for the
    // error is shown.
    if (status.empty()) tellRefusal(revenge);
    return;
  }
  QuvGameManager* game = QuvGameManager::instance();
  // The delegate is set before the fade begins, so it is in place when the clouds have closed and
  // goToBattle is due.
  CloudFadeUI::instance()->animEndDelegate = {game, goToBattle};
  CloudFadeUI::instance()->FadeIn();
  if (game->empireAndRankUI) game->empireAndRankUI->call("OnCloseClick");
}
