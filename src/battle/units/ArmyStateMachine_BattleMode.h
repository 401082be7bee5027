// Turns messages into what a troop does on the battlefield.
#pragma once

#include "game/objects/QELStateMachine.h"

class Army;
struct QELMessage;
enum QELStateID : int;

class ArmyStateMachine_BattleMode : public QELStateMachine {
 public:
  bool Process(QELStateID state, QELMessage* message) override;
  void onWake() override;

 private:
  Ref<Army> mArmy;
  DESCRIBED(ArmyStateMachine_BattleMode)
};
