// Drives the alliance castle in battles. Also while it is being upgraded it looks for attackers.
#pragma once

#include "game/objects/QELStateMachine.h"

class EmpireCastle;

class EmpireCastleStateMachine : public QELStateMachine {
 public:
  void onWake() override;
  bool Process(QELStateID state, QELMessage* message) override;

 private:
  Ref<EmpireCastle> mEmpireCastle;
  DESCRIBED(EmpireCastleStateMachine)
};
