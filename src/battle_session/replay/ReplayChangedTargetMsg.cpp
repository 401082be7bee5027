/*
 * Describes the replay messages; the one for destruction adds no fields.
 */
#include "battle_session/replay/ReplayChangedTargetMsg.h"

DESCRIBE(ReplayChangedTargetMsg, QELMessage) { FIELDS(targetUid, x, z); }

DESCRIBE(ReplayDestroyMsg, QELMessage) {}
