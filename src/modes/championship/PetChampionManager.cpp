/*
 * Runs the pet championships: loads the opponent and the ranking, buys attacks and closes a
 * battle. A load stores the caller's callback and sends a request; the reply's handler fills the
 * state of the manager and then passes the record on. Looking at an opponent builds on loading
 * one: the reply goes through OnOppoReceived to OnMapViewReceived, which opens the line-up screen.
 * The cross-server manager replaces the New...Event hooks and inherits the handlers. Open has to
 * come first, as others reach the manager through Current.
 */
#include "modes/championship/PetChampionManager.h"

#include "game/scenes/QELCamera.h"
#include "modes/championship/ChampionBattleData.h"
#include "modes/championship/ChampionshipScoreBoardData.h"
#include "modes/championship/GetChampionshipDataEvent.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGameManager.h"
#include "pet_modes/battle/PetPvpScenemanager.h"
#include "pet_modes/battle/PetReplayManager.h"
#include "pet_modes/battle/PlayerPetPvpData.h"
#include "pet_modes/battle_screens/UIPetBattleManager.h"
#include "pet_modes/line_up/UIPetChampionPickup.h"
#include "pets/collection/PetManager.h"
#include "pets/requests/SendPetChampionStartEvent.h"
#include "scripting/LuaBugDefine.h"

namespace Championship {

using Evt = std::shared_ptr<ZVSnsEvent>;

DESCRIBE(PetChampionManager, ChampionshipManager) {}

void PetChampionManager::Open() {
  // A local static outlives the call, so the plain pointer kept by SetChampion stays good, as do
  // the handlers bound to this.
  static Static<PetChampionManager> instance;
  SetChampion(&instance.get());
}

void PetChampionManager::SendBuyChallengeData(const BuyDlg& dlg) {
  mBuyDlg = dlg;
  const Evt evt = NewBuyEvent();
  askBackendFor(evt, {this, &PetChampionManager::OnBuyReceived});
}

// tgtUid is not used: the prepare request goes out without it, and the reply tells who the
// opponent is.
void PetChampionManager::LoadMapViewData(const std::string& /*tgtUid*/, const MapViewDlg& dlg) {
  mMapViewDlg = dlg;
  LoadQualifierOppoData({this, &PetChampionManager::OnMapViewReceived});
}

void PetChampionManager::LoadQualifierOppoData(const OppoDlg& dlg) {
  mQualifierOppoDlg = dlg;
  const auto evt = std::make_shared<QelPet::SendQualifierPrepareEvent>();
  askBackendFor(evt, {this, &PetChampionManager::OnOppoReceived});
}

void PetChampionManager::LoadQualifierScoreData(const ScoreDlg& dlg) {
  mQualifierDlg = dlg;
  const Evt evt = NewScoreEvent();
  askBackendFor(evt, {this, &PetChampionManager::OnScoreReceived});
}

std::shared_ptr<QelPet::SendPetChampionStartEvent> PetChampionManager::NewStartEvent() {
  return std::make_shared<QelPet::SendPetChampionStartEvent>();
}

std::shared_ptr<QelPet::SendPetChampionEnterEvent> PetChampionManager::NewEnterEvent() {
  return std::make_shared<QelPet::SendPetChampionEnterEvent>();
}

std::shared_ptr<QelPet::SendPetChampionCmdcallsEvent> PetChampionManager::NewCmdEvent() {
  return std::make_shared<QelPet::SendPetChampionCmdcallsEvent>();
}

std::shared_ptr<QelPet::SendPetChampionResultEvent> PetChampionManager::NewResultEvent() {
  // While this switch is below 1 there is no request, and SendChampionResult returns null without
  // keeping its callback.
  if (QuvLua::LuaBugDefine::FixedPetChampionshipResult < 1) return nullptr;
  return std::make_shared<QelPet::SendPetChampionResultEvent>();
}

void PetChampionManager::OnPetChampionResult() {
  const auto session = SnsGameManager::instance();
  const auto scene = QELCamera::ActiveScene<QelPet::PetPvpScenemanager>();
  // Read before EndBattle closes the session. The pet scene's own time is preferred; the session's
  // countdown stands in when no such scene is active.
  LeftTime(scene ? scene->LeftBattleTime() : num::toInt(session->GetBattleCountDownTime()));
  // The replay logs are part of what SendBattleCmdEvent uploads, so recording ends before the
  // commands are sent.
  QelPet::PetReplayManager::Instance()->EndRecord();
  QelPet::PetManager::Instance()->SendBattleCmds();
  session->EndBattle();
  QelPet::UIPetBattleManager::ClearCards();
}

Evt PetChampionManager::NewBuyEvent() {
  return std::make_shared<ChampionshipBuyPetChallengeEvent>();
}

Evt PetChampionManager::NewScoreEvent() {
  return std::make_shared<GetPetQualifierLeaderBoardEvent>();
}

void PetChampionManager::OnBuyReceived(const Evt& evt) {
  // Fits the cross-server event as well, since that derives from this class.
  const auto reply = std::dynamic_pointer_cast<ChampionshipBuyPetChallengeEvent>(evt);
  if (reply) OnBuyChallengeReceived(reply->Data());
}

void PetChampionManager::OnOppoReceived(const Evt& evt) {
  const auto reply = std::dynamic_pointer_cast<QelPet::SendQualifierPrepareEvent>(evt);
  if (!reply) return;
  const auto prepared = reply->Data();
  // The battle and both sides are in place before the callback, which may open a screen that reads
  // them.
  mQBattleData = prepared->battle_data;
  QelPet::PetManager* const pets = QelPet::PetManager::Instance();
  pets->SetPlayerPetPvpData(prepared->player, true);
  pets->SetPlayerPetPvpData(prepared->opponent, false);
  // Emptied before the call: the callback may load again, and the new one must not be wiped.
  std::exchange(mQualifierOppoDlg, nullptr)(prepared);
}

void PetChampionManager::OnMapViewReceived(const std::shared_ptr<PetQualifierOppoData>& dt) {
  QelPet::UIPetChampionPickup::Open(dt);
  // Null, as a pet battle has no base to show: the callback just learns that the screen was
  // opened.
  std::exchange(mMapViewDlg, nullptr)(nullptr);
}

void PetChampionManager::OnScoreReceived(const Evt& evt) {
  const auto reply = std::dynamic_pointer_cast<GetPetQualifierLeaderBoardEvent>(evt);
  if (!reply) return;
  const auto board = reply->Data();
  // Kept as the base type, so that the lookups of ChampionshipManager work on it.
  mBoardData = board;
  mCfg = board->season;
  std::exchange(mQualifierDlg, nullptr)(board);
}

DESCRIBE(PetCrossChampionManager, PetChampionManager) {}

void PetCrossChampionManager::Open() {
  static Static<PetCrossChampionManager> instance;
  SetChampion(&instance.get());
}

std::shared_ptr<QelPet::SendPetChampionStartEvent> PetCrossChampionManager::NewStartEvent() {
  return std::make_shared<QelPet::SendPetCrossChampionStartEvent>();
}

std::shared_ptr<QelPet::SendPetChampionEnterEvent> PetCrossChampionManager::NewEnterEvent() {
  return std::make_shared<QelPet::SendPetCrossChampionEnterEvent>();
}

std::shared_ptr<QelPet::SendPetChampionCmdcallsEvent> PetCrossChampionManager::NewCmdEvent() {
  return std::make_shared<QelPet::SendPetCrossChampionCmdcallsEvent>();
}

// Does not look at FixedPetChampionshipResult, so a result request is made whatever the switch
// says.
std::shared_ptr<QelPet::SendPetChampionResultEvent> PetCrossChampionManager::NewResultEvent() {
  return std::make_shared<QelPet::SendPetCrossChampionResultEvent>();
}

Evt PetCrossChampionManager::NewBuyEvent() {
  return std::make_shared<CrossChampionBuyPetChallengeEvent>();
}

Evt PetCrossChampionManager::NewScoreEvent() {
  return std::make_shared<GetPetCrossQualifierLeaderBoardEvent>();
}

}  // namespace Championship
