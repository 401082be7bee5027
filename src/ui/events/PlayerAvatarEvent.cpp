/*
 * Registers PlayerAvatarEvent with the type descriptions as a NewBaseEvent without further fields.
 */
#include "ui/events/PlayerAvatarEvent.h"

DESCRIBE(PlayerAvatarEvent, NewBaseEvent) {}
