#include "battle_session/requests/ChangeStatusEvent.h"

DESCRIBE(ChangeShieldEvent, ZVSnsEvent) {}

DESCRIBE(ChangeStatusEvent, ZVSnsEvent) {}

DESCRIBE(EWarChangeStatusEvent, ChangeStatusEvent) {}
