/*
 * Declares the state machine component that QELObject::SetStateMachine takes by pointer.
 */
#pragma once

#include "engine/object/Component.h"

class QELStateMachine : public Component {
 public:
  DESCRIBED(QELStateMachine)
};
