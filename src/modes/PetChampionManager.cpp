/*
 * Defines the pet championship manager and its cross-championship counterpart. The start, enter,
 * command, result, buy and score events each come from a New...Event method that both managers
 * define, so the kind of event can differ by manager while the signatures stay the same. Buying
 * and loading take delegates, and the answers have handlers of their own.
 */
#include "modes/PetChampionManager.h"

namespace Championship {

DESCRIBE(PetChampionManager, ChampionshipManager) {}

void PetChampionManager::Open() { NOT_BUILT(); }

void PetChampionManager::SendBuyChallengeData(const BuyDlg& /*dlg*/) { NOT_BUILT(); }

void PetChampionManager::LoadMapViewData(const std::string& /*tgtUid*/, const MapViewDlg& /*dlg*/) {
  NOT_BUILT();
}

void PetChampionManager::LoadQualifierOppoData(const OppoDlg& /*dlg*/) { NOT_BUILT(); }

void PetChampionManager::LoadQualifierScoreData(const ScoreDlg& /*dlg*/) { NOT_BUILT(); }

std::shared_ptr<QelPet::SendPetChampionStartEvent> PetChampionManager::NewStartEvent() {
  NOT_BUILT();
}

std::shared_ptr<QelPet::SendPetChampionEnterEvent> PetChampionManager::NewEnterEvent() {
  NOT_BUILT();
}

std::shared_ptr<QelPet::SendPetChampionCmdcallsEvent> PetChampionManager::NewCmdEvent() {
  NOT_BUILT();
}

std::shared_ptr<QelPet::SendPetChampionResultEvent> PetChampionManager::NewResultEvent() {
  NOT_BUILT();
}

// Takes no argument, unlike the On...Received methods, so no result data reaches it through the
// call.
void PetChampionManager::OnPetChampionResult() { NOT_BUILT(); }

// Buy and score events are returned as plain ZVSnsEvent, while the battle events above have
// specific types. Members of the concrete event are out of reach here without a cast.
std::shared_ptr<ZVSnsEvent> PetChampionManager::NewBuyEvent() { NOT_BUILT(); }

std::shared_ptr<ZVSnsEvent> PetChampionManager::NewScoreEvent() { NOT_BUILT(); }

void PetChampionManager::OnBuyReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

void PetChampionManager::OnOppoReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

// Takes PetQualifierOppoData where the neighbouring handlers take an event, so it cannot be used
// in place of them.
void PetChampionManager::OnMapViewReceived(const std::shared_ptr<PetQualifierOppoData>& /*dt*/) {
  NOT_BUILT();
}

void PetChampionManager::OnScoreReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

DESCRIBE(PetCrossChampionManager, PetChampionManager) {}

void PetCrossChampionManager::Open() { NOT_BUILT(); }

// The return type is the same as in PetChampionManager, so an event created here must be a
// SendPetChampionStartEvent or derive from it.
std::shared_ptr<QelPet::SendPetChampionStartEvent> PetCrossChampionManager::NewStartEvent() {
  NOT_BUILT();
}

std::shared_ptr<QelPet::SendPetChampionEnterEvent> PetCrossChampionManager::NewEnterEvent() {
  NOT_BUILT();
}

std::shared_ptr<QelPet::SendPetChampionCmdcallsEvent> PetCrossChampionManager::NewCmdEvent() {
  NOT_BUILT();
}

std::shared_ptr<QelPet::SendPetChampionResultEvent> PetCrossChampionManager::NewResultEvent() {
  NOT_BUILT();
}

std::shared_ptr<ZVSnsEvent> PetCrossChampionManager::NewBuyEvent() { NOT_BUILT(); }

std::shared_ptr<ZVSnsEvent> PetCrossChampionManager::NewScoreEvent() { NOT_BUILT(); }

}  // namespace Championship
