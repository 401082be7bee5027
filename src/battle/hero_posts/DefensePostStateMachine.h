// Turns messages into what a hero defence post does.
#pragma once

#include "game/objects/QELStateMachine.h"

class DefensePost;
struct QELMessage;
enum QELStateID : int;

class DefensePostStateMachine : public QELStateMachine {
 public:
  bool Process(QELStateID state, QELMessage* message) override;
  void onWake() override;

 private:
  Ref<DefensePost> mDefPost;
  DESCRIBED(DefensePostStateMachine)
};
