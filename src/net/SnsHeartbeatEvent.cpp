/*
 * Describes SnsHeartbeatEvent as a ZVSnsEvent and lists nothing of its own.
 */
#include "net/SnsHeartbeatEvent.h"

DESCRIBE(SnsHeartbeatEvent, ZVSnsEvent) {}
