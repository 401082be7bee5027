// Turns messages into what a tower or trap does in battle.
#pragma once

#include "game/objects/QELStateMachine.h"

class Defence;
struct QELMessage;
enum QELStateID : int;

class DefenceStateMachine : public QELStateMachine {
 public:
  bool Process(QELStateID state, QELMessage* message) override;
  void onWake() override;

 private:
  Ref<Defence> mDefence;
  DESCRIBED(DefenceStateMachine)
};
