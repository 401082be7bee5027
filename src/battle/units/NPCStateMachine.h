// Turns messages into what a villager does.
#pragma once

#include "game/objects/QELStateMachine.h"

class NPC;
struct QELMessage;
enum QELStateID : int;

class NPCStateMachine : public QELStateMachine {
 public:
  bool Process(QELStateID state, QELMessage* message) override;
  void onWake() override;

 private:
  Ref<NPC> mNPC;
  DESCRIBED(NPCStateMachine)
};
