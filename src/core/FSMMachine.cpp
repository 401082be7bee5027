/*
 * Describes the state machine types and defines the machine's update and its state change by int
 * id.
 */
#include "core/FSMMachine.h"

namespace Gof {

DESCRIBE(ITransition) {}

DESCRIBE(FSMState) {}

DESCRIBE(FSMMachine, ITransition) {}

void FSMMachine::OnUpdate() { NOT_BUILT(); }

void FSMMachine::SetState(int /*sid*/) { NOT_BUILT(); }

}  // namespace Gof
