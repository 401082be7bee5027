/*
 * Describes the state machine as a Component without listed parts.
 */
#include "game/QELStateMachine.h"

DESCRIBE(QELStateMachine, Component) {}
