// Events of the chat: a line was chosen, an operation on it was clicked.
#pragma once

#include "ui/events/NewEventDispatcher.h"

struct NewChatOperateEvent : NewBaseEvent {
  static constexpr const char* Click = "Click";

  using NewBaseEvent::NewBaseEvent;
  DESCRIBED(NewChatOperateEvent)
};

struct NewChatSelectEvent : NewBaseEvent {
  static constexpr const char* CLICK = "CLICK";

  using NewBaseEvent::NewBaseEvent;
  DESCRIBED(NewChatSelectEvent)
};
