/*
 * Sends each state on to processGuard, except STATE_ReplayChangedTarget, which goes straight to
 * the castle and counts as handled. onWake fetches the castle, so it must run before Process.
 */
#include "unmade/battle/defences/DungeonStateMachine.h"

#include "battle/defences/DungeonCastle.h"
#include "battle/defences/GuardStates.h"
#include "engine/object/Node.h"

DESCRIBE(DungeonStateMachine, QELStateMachine) {}

void DungeonStateMachine::onWake() { mCastle = get<ZVTools::DungeonCastle>(); }

bool DungeonStateMachine::Process(QELStateID state, QELMessage* message) {
  if (state != STATE_ReplayChangedTarget) return processGuard(*mCastle, state, message);
  mCastle->StateReplayTarget(message);
  return true;
}
