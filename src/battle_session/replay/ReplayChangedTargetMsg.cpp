#include "battle_session/replay/ReplayChangedTargetMsg.h"

DESCRIBE(ReplayChangedTargetMsg, QELMessage) {}

DESCRIBE(ReplayDestroyMsg, QELMessage) {}
