/*
 * Runs a troop's fight through state objects that share one Army and ask the machine for the next
 * state. OnStateEnter and OnStateUpdate act, while Reason decides whether to leave: idle to seek,
 * seek to move or attack, move to attack, and attack back to seek once the target is gone. Without
 * hit points the way leads to the destroy state. Target, position and range are read afresh from
 * the Army, so the states hold no copies that could go stale.
 */
#include "battle/units/ArmyBattleMachine.h"

#include "battle/units/Army.h"
#include "battle/units/AttackComponent.h"
#include "engine/object/Node.h"
#include "game/QELUtility.h"
#include "game/animation/AnimControl.h"
#include "game/map/MapPos.h"

namespace QuvData {

DESCRIBE(ArmyState, Gof::FSMState) {}

ArmyState::ArmyState(Army* data, Gof::ITransition* transition, QELStateID stateId)
    : mData(data), mStateId(stateId) {
  mTransition = transition;
}

void ArmyState::Reason() {
  if (mData->curHP() <= 0) Go(STATE_Destroy);
}

void ArmyState::Show(AnimationType action) { mData->anim()->ActionChange(action, false); }

bool ArmyState::HasTarget() const { return mData->target() && mData->target()->CanBeAttack(); }

// Dereferences the target unchecked, so callers test for one first. The distance is taken to the
// attack position the target gives for this troop, not to the target's own node.
bool ArmyState::Reaches() const {
  return QELUtility::InAttackRange(mData->node().position(),
                                   mData->target()->GetAttackPosition(mData, MapPos::Null()),
                                   mData->attackComponent()->range());
}

DESCRIBE(ArmyIdleState, ArmyState) {}

void ArmyIdleState::OnStateEnter() { Show(AnimationType::Idle); }

void ArmyIdleState::Reason() {
  // Death is tested first, here and in the states below, so that a troop without hit points is not
  // sent on to seek or fight.
  if (mData->curHP() <= 0) return ArmyState::Reason();
  if (mData->CanBeAttack()) Go(STATE_Seek);
}

DESCRIBE(ArmySeekState, ArmyState) {}

void ArmySeekState::OnStateEnter() { mData->StateSeek(); }

// Entering may have found nothing, so the search is repeated until there is a target that can be
// attacked.
void ArmySeekState::OnStateUpdate() {
  if (!HasTarget()) mData->StateSeek();
}

void ArmySeekState::Reason() {
  if (mData->curHP() <= 0) return ArmyState::Reason();
  if (HasTarget()) Go(Reaches() ? STATE_Attack : STATE_Move);
}

DESCRIBE(ArmyMoveState, ArmyState) {}

void ArmyMoveState::OnStateEnter() { Show(AnimationType::Walk); }

void ArmyMoveState::OnStateUpdate() { mData->StateMove(); }

void ArmyMoveState::Reason() {
  if (mData->curHP() <= 0) return ArmyState::Reason();
  if (mData->target() && Reaches()) Go(STATE_Attack);
}

DESCRIBE(ArmyAttackState, ArmyState) {}

void ArmyAttackState::OnStateEnter() {
  Show(AnimationType::Attack);
  const Owner owner(mData);
  mData->anim()->attackActionDelegate = {owner, [this] { Hit(); }};
  mData->anim()->attackCompleteDelegate = {owner, [this] { CompleteCycle(); }};
}

// Without this the animation could still call Hit, and the troop would deal damage after leaving
// the attack state.
void ArmyAttackState::OnStateExit() {
  mData->anim()->attackActionDelegate = nullptr;
  mData->anim()->attackCompleteDelegate = nullptr;
}

void ArmyAttackState::Hit() {
  if (HasTarget()) mData->attackComponent()->Attack();
}

void ArmyAttackState::CompleteCycle() {
  if (!HasTarget()) Go(STATE_Seek);
}

void ArmyAttackState::Reason() {
  if (mData->curHP() <= 0) return ArmyState::Reason();
  if (!HasTarget()) Go(STATE_Seek);
}

DESCRIBE(ArmyDestroyState, ArmyState) {}

void ArmyDestroyState::OnStateEnter() { Show(AnimationType::Idle); }

DESCRIBE(ArmyBattleMachine, Gof::FSMMachine) {}

std::shared_ptr<ArmyBattleMachine> ArmyBattleMachine::NewInstance(Army* army) {
  const auto machine = std::make_shared<ArmyBattleMachine>();
  machine->mData = army;
  // The states copy mData when they are made, so it must be set before this call.
  machine->InitStates();
  machine->SetState(STATE_Idle);
  return machine;
}

void ArmyBattleMachine::InitStates() {
  mStateDict[STATE_Idle] = std::make_shared<ArmyIdleState>(mData, this, STATE_Idle);
  mStateDict[STATE_Seek] = std::make_shared<ArmySeekState>(mData, this, STATE_Seek);
  mStateDict[STATE_Move] = std::make_shared<ArmyMoveState>(mData, this, STATE_Move);
  mStateDict[STATE_Attack] = std::make_shared<ArmyAttackState>(mData, this, STATE_Attack);
  mStateDict[STATE_Destroy] = std::make_shared<ArmyDestroyState>(mData, this, STATE_Destroy);
}

}  // namespace QuvData
