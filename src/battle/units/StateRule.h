// The state machines of units are tables: what to do with a message that comes in a state.
#pragma once

#include "game/objects/MessageRouter.h"
#include "game/objects/QELObject.h"

template <class Unit>
struct StateRule {
  QELStateID state;
  QELMessageID message;
  void (*act)(Unit& unit, QELMessage& message);
};

// False when the table has no such pair.
template <class Unit, std::size_t count>
bool applyRule(const StateRule<Unit> (&rules)[count], Unit& unit, QELStateID state,
               QELMessage& message) {
  for (const StateRule<Unit>& rule : rules) {
    if (rule.state != state || rule.message != message.messageID) continue;
    rule.act(unit, message);
    return true;
  }
  return false;
}

// The unit goes to another state at once.
template <QELStateID next>
constexpr auto go = [](auto& unit, QELMessage& /*message*/) {
  MessageRouter::instance()->SendSetStateMessage(next, unit.uID, unit.uID, 0);
};
constexpr auto stay = [](auto& /*unit*/, QELMessage& /*message*/) {};
