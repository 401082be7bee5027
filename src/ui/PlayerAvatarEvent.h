/*
 * Declares the avatar event as a type of its own.
 */
#pragma once

#include "ui/NewEventDispatcher.h"

struct PlayerAvatarEvent : NewBaseEvent {
  DESCRIBED(PlayerAvatarEvent)
};
