/*
 * Registers the abstract state machine as a component without described fields.
 */
#include "game/objects/QELStateMachine.h"

DESCRIBE(QELStateMachine, Component) {}
