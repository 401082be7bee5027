/*
 * Runs the championship of players: loads the bracket, buys attacks, shows an opponent's base and
 * starts the attack on it. A load stores its callback and sends a request whose reply comes back
 * to a handler of this manager. Looking and attacking change the scene, so their handlers give a
 * closure to the cloud fade; the change, the opponent's data and the callback follow inside it.
 * The bracket has to be loaded before the lookups and rules of ChampionshipManager give anything.
 */
#include "modes/championship/PlayerChampionManager.h"

#include "api/items/SendGetEquipsEvent.h"
#include "api/player/GetRoleVatEvent.h"
#include "battle_session/replay/BattleData.h"
#include "battle_session/requests/GetOpponentOrNpcRoleVarEvent.h"
#include "game/OwnCity.h"
#include "game/player/PlayerCastleArmy.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QuvGameManager.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "modes/championship/ChampionBattleData.h"
#include "modes/championship/ChampionshipScoreBoardData.h"
#include "modes/championship/GetChampionshipDataEvent.h"
#include "modes/championship_screens/UIChampionshipResult.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGameManager.h"
#include "pets/collection/PetManager.h"
#include "ui/dialogs/CloudFadeUI.h"

namespace Championship {

DESCRIBE(PlayerChampionManager, ChampionshipManager) {}

void PlayerChampionManager::Open() {
  static Static<PlayerChampionManager> instance;
  SetChampion(&instance.get());
}

void PlayerChampionManager::SendBuyChallengeData(const BuyDlg& dlg) {
  mBuyDlg = dlg;
  const auto evt = std::make_shared<ChampionshipBuyChallengeEvent>();
  askBackendFor(evt, {this, &PlayerChampionManager::OnBuyReceived});
}

void PlayerChampionManager::LoadMapViewData(const std::string& tgtUid, const MapViewDlg& dlg) {
  mMapViewDlg = dlg;
  const auto evt = std::make_shared<ChampionshipGetMapEvent>();
  evt->SetTargetUid(tgtUid);
  askBackendFor(evt, {this, &PlayerChampionManager::OnMapViewReceived});
}

// The server knows the pairing.
void PlayerChampionManager::LoadBattleData(const std::shared_ptr<PlayerPosition>& /*dt*/,
                                           const Action& begun, bool /*isFriend*/) {
  using Role = GetRoleVatEvent_RoleVarData;
  // Called when the fade runs the closure, not as soon as the reply arrives.
  mBattleDlg = begun;
  const auto evt = std::make_shared<ChampionshipChallengeEvent>();
  // The comma at the end joins the fixed names to those that GetTypeKeys returns.
  evt->SetChallengeUid("union,product_gold,product_oil,reduce,town,tutorial," +
                       Role::GetTypeKeys<Role>("login"));
  askBackendFor(evt, {this, &PlayerChampionManager::OnBattleReceived});
}

void PlayerChampionManager::LoadChampionshipData(const BoardDlg& dlg) {
  mBoardDlg = dlg;
  const auto evt = std::make_shared<GetChampionshipDataEvent>();
  askBackendFor(evt, {this, &PlayerChampionManager::OnBoardReceived});
}

void PlayerChampionManager::OnBuyReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  const auto reply = std::dynamic_pointer_cast<ChampionshipBuyChallengeEvent>(evt);
  if (reply) OnBuyChallengeReceived(reply->Data());
}

// Shared by looking and attacking. The false given to the blessings and the pets stands for the
// opponent's side.
static void takeOpponent(const ChampionBattleData& told, const JsonMap& reply) {
  GetOpponentOrNpcRoleVarEvent::SetBattleData(reply);
  PlayerManager::instance()->Opponent->reinforcements->SetServerMilitaryList(told.castle_soldiers);
  if (told.bless) BlessingItemManager::Instance()->UpdateItems(*told.bless, false);
  QelPet::PetManager::Instance()->SetNormalRoleVarPetData(reply, false);
}

static void showBase(const ChampionBattleData& base, const JsonMap& reply) {
  takeOpponent(base, reply);
  PlayerData& opponent = *PlayerManager::instance()->Opponent;
  opponent.SetNickName(base.nickname);
  opponent.InitExp(base.exp);
  opponent.InitAcheivePoint(base.achieve_point);
  // Comes last, so that the opponent's name, experience and points are set before the base is made
  // ready.
  SnsGameManager::instance()->ReadyForEWarView(base.map);
}

void PlayerChampionManager::OnMapViewReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  const auto reply = std::dynamic_pointer_cast<ChampionshipGetMapEvent>(evt);
  if (!reply) return;
  // The closure holds base itself, so the record lives until the fade calls back.
  const auto view = [this, base = reply->Data(), told = evt->LuaRecvData()](const Value&) {
    const auto game = QuvGameManager::instance();
    game->SetEWarMap();
    game->BuildToFriend("");
    // Captures by reference, so it has to run within this closure; the callback follows after it.
    beginThere([&] { showBase(*base, *told); });
    std::exchange(mMapViewDlg, nullptr)(base);
  };
  CloudFadeUI::instance()->FadeInWithArgs({this, view}, {});
}

void PlayerChampionManager::OnBattleReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  const auto reply = std::dynamic_pointer_cast<ChampionshipChallengeEvent>(evt);
  if (!reply) return;
  const auto begin = [this, battle = reply->Data(), told = evt->LuaRecvData()](const Value&) {
    // Runs before the switch to the battle, so the caller can still act on the scene it came from.
    std::exchange(mBattleDlg, nullptr)();
    // The reply at the end may lack a time; without this, that of an earlier battle could remain.
    UIChampionshipResult::ClearBattleTime();
    SnsGameManager& session = *SnsGameManager::instance();
    // Set before the scene changes and the map is made ready, so that both find the right kind of
    // battle.
    session.battleType = SnsGameManager::BattleType::Championship;
    QuvGameManager::instance()->FriendToBattle();
    beginThere([&] {
      PlayerManager::instance()->battleData->BattleID = battle->battle_id;
      takeOpponent(*battle, *told);
      session.ReadyForChampionshipBattle(battle->map);
    });
  };
  CloudFadeUI::instance()->FadeInWithArgs({this, begin}, {});
}

void PlayerChampionManager::OnBoardReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  const auto reply = std::dynamic_pointer_cast<GetChampionshipDataEvent>(evt);
  if (!reply) return;
  mBoardData = reply->Data();
  // The rule lookups read mCfg, so it is set before the callback, which may ask them.
  mCfg = mBoardData->season;
  std::exchange(mBoardDlg, nullptr)(mBoardData);
}

}  // namespace Championship
