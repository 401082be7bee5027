/*
 * Declares the event base, whose virtual destructor suits derived events, and the dispatcher.
 */
#pragma once

#include "engine/object/Component.h"

struct NewBaseEvent {
  virtual ~NewBaseEvent() = default;
  DESCRIBED(NewBaseEvent)
};

class NewEventDispatcher : public Component {
 public:
  DESCRIBED(NewEventDispatcher)
};
