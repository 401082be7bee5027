/*
 * Declares PlayerBindingManager and its four network events. The events derive from ZVSnsEvent, so
 * a shared pointer to any of them converts to the type that snsReceived takes.
 */
#pragma once

#include "engine/object/Component.h"
#include "net/ZVSnsEvent.h"

struct CheckBindingEvent : ZVSnsEvent {
  DESCRIBED(CheckBindingEvent)
};

class PlayerBindingManager : public Component {
 public:
  DESCRIBED(PlayerBindingManager)
};

struct PlayerEmailEvent : ZVSnsEvent {
  DESCRIBED(PlayerEmailEvent)
};

struct PlayerLoginEvent : ZVSnsEvent {
  DESCRIBED(PlayerLoginEvent)
};

struct PlayerRegisterEvent : ZVSnsEvent {
  DESCRIBED(PlayerRegisterEvent)
};
