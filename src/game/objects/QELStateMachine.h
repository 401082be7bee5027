// Decides what an object does when a message reaches it in some state. It stands on the node of the
// object that it drives.
#pragma once

#include "engine/object/Component.h"

enum QELStateID : int;
struct QELMessage;

class QELStateMachine : public Component {
 public:
  // Whether the message was handled in that state.
  virtual bool Process(QELStateID state, QELMessage* message) = 0;
  DESCRIBED(QELStateMachine)
};
