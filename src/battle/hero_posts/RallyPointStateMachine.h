// Turns messages into what a rally point does.
#pragma once

#include "game/objects/QELStateMachine.h"

struct QELMessage;
enum QELStateID : int;
class RallyPoint;

class RallyPointStateMachine : public QELStateMachine {
 public:
  bool Process(QELStateID state, QELMessage* message) override;
  void onWake() override;

 private:
  Ref<RallyPoint> mRallyPoint;
  DESCRIBED(RallyPointStateMachine)
};
