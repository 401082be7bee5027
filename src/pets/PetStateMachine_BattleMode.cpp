/*
 * Defines the battle, build and follow state machines for pets. Each has a wake hook and a Process
 * call that receives a state id with a message and answers with a bool. Build and follow also
 * accept a unit through SetArmy; battle has no such call.
 */
#include "pets/PetStateMachine_BattleMode.h"

DESCRIBE(PetStateMachine_BattleMode, QELStateMachine) {}

void PetStateMachine_BattleMode::onWake() { NOT_BUILT(); }

bool PetStateMachine_BattleMode::Process(QELStateID /*state*/, QELMessage* /*message*/) {
  NOT_BUILT();
}

DESCRIBE(PetStateMachine_BuildMode, QELStateMachine) {}

void PetStateMachine_BuildMode::onWake() { NOT_BUILT(); }

bool PetStateMachine_BuildMode::Process(QELStateID /*state*/, QELMessage* /*message*/) {
  NOT_BUILT();
}

// These classes sit in the global namespace, so the unit type needs its QelPet qualifier.
void PetStateMachine_BuildMode::SetArmy(QelPet::UIQelPet* /*unit*/) { NOT_BUILT(); }

DESCRIBE(PetStateMachine_FollowMode, QELStateMachine) {}

void PetStateMachine_FollowMode::onWake() { NOT_BUILT(); }

bool PetStateMachine_FollowMode::Process(QELStateID /*state*/, QELMessage* /*message*/) {
  NOT_BUILT();
}

void PetStateMachine_FollowMode::SetArmy(QelPet::UIQelPet* /*unit*/) { NOT_BUILT(); }
