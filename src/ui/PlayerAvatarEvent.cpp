/*
 * Describes the avatar event, which adds no fields to NewBaseEvent.
 */
#include "ui/PlayerAvatarEvent.h"

DESCRIBE(PlayerAvatarEvent, NewBaseEvent) {}
