#include "battle_session/hud/BattleUIMachine.h"

DESCRIBE_ENUM(BattleUI_ResultSk) {
  MEMBERS(None, Ready, Start, Battle, EndBattle, Synchronization, Result);
}

namespace QuvData {

DESCRIBE(BattleUIRuntimeData) {
  FIELDS(battleStarted, battleEnded, endbattleCountdown, playingStarAnimationCount, rtSk);
}

const std::shared_ptr<Gof::QelObserverProxy>& BattleUIRuntimeData::Observer() { NOT_BUILT(); }

void BattleUIRuntimeData::Notify() { NOT_BUILT(); }

void BattleUIRuntimeData::NotifyEnterState() { NOT_BUILT(); }

void BattleUIRuntimeData::NotifyExitState() { NOT_BUILT(); }

DESCRIBE_ENUM(BattleUIRuntimeData::RtDataSk) { MEMBERS(None, Enter, Exit); }

DESCRIBE(BattleUIState, Gof::FSMState) {}

BattleUIState::BattleUIState(std::shared_ptr<BattleUIRuntimeData> data,
                             Gof::ITransition* transition)
    : mData(std::move(data)) {
  mTransition = transition;
}

void BattleUIState::OnStateEnter() { NOT_BUILT(); }

void BattleUIState::OnStateExit() { NOT_BUILT(); }

DESCRIBE(BattleUINone, BattleUIState) {}

DESCRIBE(BattleUIReady, BattleUIState) {}

void BattleUIReady::Reason() { NOT_BUILT(); }

DESCRIBE(BattleUIStart, BattleUIState) {}

void BattleUIStart::Reason() { NOT_BUILT(); }

void BattleUIStart::ForceToFinish() { NOT_BUILT(); }

DESCRIBE(BattleUIBattle, BattleUIState) {}

void BattleUIBattle::OnStateEnter() { NOT_BUILT(); }

void BattleUIBattle::Reason() { NOT_BUILT(); }

void BattleUIBattle::ForceToFinish() { NOT_BUILT(); }

void BattleUIBattle::EnterNextState() { NOT_BUILT(); }

DESCRIBE(BattleUIEndBattle, BattleUIState) {}

void BattleUIEndBattle::Reason() { NOT_BUILT(); }

DESCRIBE(BattleUISynchronization, BattleUIState) {}

void BattleUISynchronization::OnStateEnter() { NOT_BUILT(); }

void BattleUISynchronization::OnStateExit() { NOT_BUILT(); }

void BattleUISynchronization::Reason() { NOT_BUILT(); }

DESCRIBE(BattleUIResult, BattleUIState) {}

void BattleUIResult::Reason() { NOT_BUILT(); }

DESCRIBE(BattleUIMachine, Gof::FSMMachine) {}

std::shared_ptr<BattleUIMachine> BattleUIMachine::NewInstance(
    std::shared_ptr<BattleUIRuntimeData> /*data*/) {
  NOT_BUILT();
}

void BattleUIMachine::InitStates() { NOT_BUILT(); }

std::shared_ptr<BattleUIState> BattleUIMachine::CurrentState() const { NOT_BUILT(); }

}  // namespace QuvData
