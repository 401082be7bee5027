// Another way to drive a troop: states as objects, updated once a step, in place of messages. No
// troop of the game uses it.
#pragma once

#include "core/patterns/FSMMachine.h"
#include "game/objects/QELMessage.h"

class Army;
enum class AnimationType : int;

namespace QuvData {

class ArmyState : public Gof::FSMState {
 public:
  ArmyState(Army* data, Gof::ITransition* transition, QELStateID stateId);
  void Reason() override;  // ends it when no hit points are left
  QELStateID StateId() const { return mStateId; }

 protected:
  void Go(QELStateID state) { mTransition->SetState(state); }
  void Show(AnimationType action);
  bool HasTarget() const;  // one that can be attacked
  bool Reaches() const;

  Ref<Army> mData;
  QELStateID mStateId;
  DESCRIBED(ArmyState)
};

struct ArmyIdleState : ArmyState {
  using ArmyState::ArmyState;
  void OnStateEnter() override;
  void Reason() override;
  DESCRIBED(ArmyIdleState)
};

struct ArmySeekState : ArmyState {
  using ArmyState::ArmyState;
  void OnStateEnter() override;
  void OnStateUpdate() override;
  void Reason() override;
  DESCRIBED(ArmySeekState)
};

struct ArmyMoveState : ArmyState {
  using ArmyState::ArmyState;
  void OnStateEnter() override;
  void OnStateUpdate() override;
  void Reason() override;
  DESCRIBED(ArmyMoveState)
};

struct ArmyAttackState : ArmyState {
  using ArmyState::ArmyState;
  void OnStateEnter() override;
  void OnStateExit() override;
  void Reason() override;
  void Hit();
  void CompleteCycle();
  DESCRIBED(ArmyAttackState)
};

struct ArmyDestroyState : ArmyState {
  using ArmyState::ArmyState;
  void OnStateEnter() override;
  DESCRIBED(ArmyDestroyState)
};

class ArmyBattleMachine : public Gof::FSMMachine {
 public:
  static std::shared_ptr<ArmyBattleMachine> NewInstance(Army* army);
  void InitStates() override;

 private:
  Ref<Army> mData;
  DESCRIBED(ArmyBattleMachine)
};

}  // namespace QuvData
