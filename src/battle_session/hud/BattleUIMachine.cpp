/*
 * Moves a battle through its states, each of which decides in Reason or ForceToFinish which one
 * follows. The states share one BattleUIRuntimeData: it carries the flags, the delay and the
 * direction of the last change, and its observer passes that on to the screen. A battle that is
 * not recorded skips EndBattle and Synchronization and goes from Battle straight to Result. None
 * has no Reason of its own, so a machine at rest stays there until SetState is called from
 * outside.
 */
#include "battle_session/hud/BattleUIMachine.h"

#include "api/player/SetRoleVatEvent.h"
#include "battle_session/BattleKinds.h"
#include "core/patterns/QelObserverProxy.h"
#include "engine/time/Clock.h"
#include "game/scenes/QELCamera.h"
#include "modes/championship/ChampionshipManager.h"
#include "net/session/SnsGameManager.h"
#include "pet_modes/battle/PetDungeonScenemanager.h"
#include "pet_modes/battle/PetPvpScenemanager.h"
#include "ui/dialogs/ProcessingMask.h"

DESCRIBE_ENUM(BattleUI_ResultSk) {
  MEMBERS(None, Ready, Start, Battle, EndBattle, Synchronization, Result);
}

namespace QuvData {

using ResultSk = BattleUI_ResultSk;

// A battle in which nobody was put down has sent nothing that could be answered.
bool isEndAcknowledged() {
  return *SetRoleVatEvent::sReceived || !SnsGameManager::instance()->IsRealBattle();
}

// Stops whichever pet scene is active, then marks the current championship, if there is one, as
// given up. A decided pvp battle returns before that mark, so a late surrender cannot change its
// outcome.
void giveUpBattle() {
  if (const auto dungeon = QELCamera::ActiveScene<QelPet::PetDungeonScenemanager>()) {
    dungeon->StopBattle();
  }
  if (const auto pvp = QELCamera::ActiveScene<QelPet::PetPvpScenemanager>()) {
    if (pvp->IsDecided()) return;  // its result stands
    pvp->StopBattle();
  }
  if (auto* season = Championship::ChampionshipManager::Current()) season->IsGiveup(true);
}

DESCRIBE(BattleUIRuntimeData) {
  FIELDS(battleStarted, battleEnded, endbattleCountdown, playingStarAnimationCount, rtSk);
}

DESCRIBE_ENUM(BattleUIRuntimeData::RtDataSk) { MEMBERS(None, Enter, Exit); }

// Must run once a frame, as each call takes off one frame's time. With 1 second left and frames of
// 0.25, the fourth call returns true. Flying stars pause the countdown and do not reset it.
bool BattleUIRuntimeData::EndDelayIsOver() {
  if (!battleEnded || playingStarAnimationCount > 0) return false;
  endbattleCountdown -= Clock::frameTime();
  return endbattleCountdown <= 0;
}

const std::shared_ptr<Gof::QelObserverProxy>& BattleUIRuntimeData::Observer() {
  if (!mObserver) mObserver = Gof::QelObserverProxy::NewInstance();
  return mObserver;
}

void BattleUIRuntimeData::Notify() { Observer()->OnDataChanged(); }

// The direction is written before the notice goes out, because the observer reads rtSk to tell
// entering from leaving.
void BattleUIRuntimeData::NotifyEnterState() {
  rtSk = RtDataSk::Enter;
  Notify();
}

void BattleUIRuntimeData::NotifyExitState() {
  rtSk = RtDataSk::Exit;
  Notify();
}

DESCRIBE(BattleUIState, Gof::FSMState) {}

BattleUIState::BattleUIState(std::shared_ptr<BattleUIRuntimeData> data,
                             Gof::ITransition* transition)
    : mData(std::move(data)) {
  mTransition = transition;
}

void BattleUIState::OnStateEnter() { mData->NotifyEnterState(); }

void BattleUIState::OnStateExit() { mData->NotifyExitState(); }

void BattleUIState::GoTo(ResultSk state) { mTransition->SetState(static_cast<int>(state)); }

DESCRIBE(BattleUINone, BattleUIState) {}

DESCRIBE(BattleUIReady, BattleUIState) {}

void BattleUIReady::Reason() { GoTo(ResultSk::Start); }

DESCRIBE(BattleUIStart, BattleUIState) {}

// A recorded battle waits here until ForceToFinish is called; others pass on by themselves.
void BattleUIStart::Reason() {
  if (!BattleKind::now().isRecorded) GoTo(ResultSk::Battle);
}

void BattleUIStart::ForceToFinish() { GoTo(ResultSk::Battle); }

DESCRIBE(BattleUIBattle, BattleUIState) {}

// Replaces the base version, so entering Battle sends no notice; leaving it still does, and the
// screen counts the used units then.
void BattleUIBattle::OnStateEnter() { mData->battleStarted = true; }

void BattleUIBattle::Reason() {
  if (mData->EndDelayIsOver()) EnterNextState();
}

// The flag is set first, so a later ReadyEndBattle finds the battle already ended. Giving up comes
// before the change of state, since leaving Battle makes the screen gather its results.
void BattleUIBattle::ForceToFinish() {
  mData->battleEnded = true;
  mData->playingStarAnimationCount = 0;
  giveUpBattle();
  EnterNextState();
}

void BattleUIBattle::EnterNextState() {
  GoTo(BattleKind::now().isRecorded ? ResultSk::EndBattle : ResultSk::Result);
}

DESCRIBE(BattleUIEndBattle, BattleUIState) {}

void BattleUIEndBattle::Reason() { GoTo(ResultSk::Synchronization); }

DESCRIBE(BattleUISynchronization, BattleUIState) {}

// Neither entering nor leaving this state notifies the screen; the pair just keeps the mask up
// during the wait.
void BattleUISynchronization::OnStateEnter() { ProcessingMask::Show(); }

void BattleUISynchronization::OnStateExit() { ProcessingMask::Hide(); }

void BattleUISynchronization::Reason() {
  if (isEndAcknowledged()) GoTo(ResultSk::Result);
}

DESCRIBE(BattleUIResult, BattleUIState) {}

void BattleUIResult::Reason() { GoTo(ResultSk::None); }

DESCRIBE(BattleUIMachine, Gof::FSMMachine) {}

std::shared_ptr<BattleUIMachine> BattleUIMachine::NewInstance(
    std::shared_ptr<BattleUIRuntimeData> data) {
  auto made = std::make_shared<BattleUIMachine>();
  // The data must be in place before InitStates, which hands the same pointer to every state.
  made->mData = std::move(data);
  made->InitStates();
  return made;
}

void BattleUIMachine::InitStates() {
  mStateDict.clear();
  const auto add = [this]<class State>(ResultSk id, std::type_identity<State>) {
    mStateDict.add(static_cast<int>(id), std::make_shared<State>(mData, this));
  };
  add(ResultSk::None, std::type_identity<BattleUINone>());
  add(ResultSk::Ready, std::type_identity<BattleUIReady>());
  add(ResultSk::Start, std::type_identity<BattleUIStart>());
  add(ResultSk::Battle, std::type_identity<BattleUIBattle>());
  add(ResultSk::EndBattle, std::type_identity<BattleUIEndBattle>());
  add(ResultSk::Synchronization, std::type_identity<BattleUISynchronization>());
  add(ResultSk::Result, std::type_identity<BattleUIResult>());
  // Comes last, because the state must already be in the dictionary to be entered.
  SetState(static_cast<int>(ResultSk::None));
}

std::shared_ptr<BattleUIState> BattleUIMachine::CurrentState() const {
  return std::dynamic_pointer_cast<BattleUIState>(mCurState);
}

}  // namespace QuvData
