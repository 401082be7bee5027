// Turns messages into what a unit does in peace: it walks, pauses and walks again, and never
// attacks. For troops at home and for heroes who guard a place until somebody comes.
#pragma once

#include "game/objects/QELStateMachine.h"

class Army;
struct QELMessage;
enum QELStateID : int;

class ArmyStateMachine_BuildMode : public QELStateMachine {
 public:
  bool Process(QELStateID state, QELMessage* message) override;
  void SetArmy(const Ref<Army>& army) { mArmy = army; }
  void onWake() override;

 private:
  Ref<Army> mArmy;
  DESCRIBED(ArmyStateMachine_BuildMode)
};
