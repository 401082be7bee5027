/*
 * Decides what a building does when a message reaches it in a given state. Both machines handle
 * their own cases first and leave the rest to process(), which calls the building's State...
 * methods or sends it to another state. Changes of state are themselves messages from the building
 * to itself. True means that the message was handled.
 */
#include "game/buildings/BuildingStateMachine.h"

#include "base/resources/ResourceCollector.h"
#include "battle/units/AttackMsg.h"
#include "engine/object/Node.h"
#include "game/buildings/QELBuilding.h"
#include "game/objects/MessageRouter.h"

namespace {

// Returns true so that a caller can ask for the change and report the message as handled in one
// statement.
bool go(const QELObject& object, QELStateID state) {
  MessageRouter::instance()->SendSetStateMessage(state, object.uID, object.uID, 0);
  return true;
}

// What buildings and collectors have in common. They differ in their state of rest, which for
// collectors is to produce.
bool process(QELBuilding& building, QELStateID rest, QELStateID state, QELMessage* message) {
  const bool enter = message->messageID == MSG_RESERVED_Enter;
  const bool change = message->messageID == MSG_ChangeState;
  if (state == STATE_Gobal) {
    if (enter) return go(building, rest);
    if (message->messageID != MSG_Attack) return false;
    building.StateAttacked(dynamic_cast<AttackMsg*>(message));
    return true;
  }
  // The same message toggles: a building at rest starts to upgrade, and one that upgrades goes
  // back to rest.
  if (state == rest && change) return go(building, STATE_Upgrade);
  if (state == STATE_Upgrade && change) return go(building, rest);
  // From here on just the entry into a state counts; updates and other messages stay unhandled.
  if (!enter) return false;
  if (state == STATE_Idle) {
    building.StateIdle();
  } else if (state == STATE_Destroy) {
    building.StateDestory(message->sender);
  } else if (state == STATE_Upgrade) {
    building.StateUpgrade();
  } else {
    return false;
  }
  return true;
}

}  // namespace

DESCRIBE(BuildingStateMachine, QELStateMachine) {}

void BuildingStateMachine::onWake() { mBuilding = get<QELBuilding>(); }

bool BuildingStateMachine::Process(QELStateID state, QELMessage* message) {
  if (state == STATE_ReplayDestroy) {
    mBuilding->StateReplayDestroy(message);
    return true;
  }
  // process() has no way out of the destroyed state, so a building that is to stand again leaves
  // it here.
  if (state == STATE_Destroy && message->messageID == MSG_ChangeState) {
    return go(*mBuilding, STATE_Idle);
  }
  return process(*mBuilding, STATE_Idle, state, message);
}

DESCRIBE(ResourceStateMachine, QELStateMachine) {}

void ResourceStateMachine::onWake() { mResource = get<ResourceCollector>(); }

bool ResourceStateMachine::Process(QELStateID state, QELMessage* message) {
  // It rests only while it is full: one that was full when it was saved may have been robbed since.
  if (state == STATE_Idle && message->messageID == MSG_RESERVED_Enter &&
      mResource->curCapacity() < mResource->totalCapacity()) {
    return go(*mResource, STATE_Produce);
  }
  // Must come before process(), for which Idle is not a collector's state of rest and which would
  // leave this message unhandled.
  if (state == STATE_Idle && message->messageID == MSG_ChangeState) {
    return go(*mResource, STATE_Produce);
  }
  if (state == STATE_Produce && message->messageID == MSG_RESERVED_Enter) {
    mResource->StateProduce();
    return true;
  }
  if (state == STATE_Produce && message->messageID == MSG_RESERVED_Update) {
    mResource->StateProducing();
    return true;
  }
  return process(*mResource, STATE_Produce, state, message);
}
