/*
 * Declares the two chat events as types that can be told apart.
 */
#pragma once

#include "ui/NewEventDispatcher.h"

struct NewChatOperateEvent : NewBaseEvent {
  DESCRIBED(NewChatOperateEvent)
};

struct NewChatSelectEvent : NewBaseEvent {
  DESCRIBED(NewChatSelectEvent)
};
