/*
 * Describes two state machines built on QELStateMachine, one for buildings and one for resources;
 * each has its own Process, which answers with a bool.
 */
#include "game/BuildingStateMachine.h"

DESCRIBE(BuildingStateMachine, QELStateMachine) {}

bool BuildingStateMachine::Process(QELStateID /*state*/, QELMessage* /*message*/) { NOT_BUILT(); }

void BuildingStateMachine::onWake() { NOT_BUILT(); }

DESCRIBE(ResourceStateMachine, QELStateMachine) {}

bool ResourceStateMachine::Process(QELStateID /*state*/, QELMessage* /*message*/) { NOT_BUILT(); }

void ResourceStateMachine::onWake() { NOT_BUILT(); }
