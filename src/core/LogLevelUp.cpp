/*
 * Defines an event that takes the old and the new level.
 */
#include "core/LogLevelUp.h"

DESCRIBE(LogLevelUp, ZVSnsEvent) { CONSTANTS(api_name); }

void LogLevelUp::setData(int /*old_lv*/, int /*new_lv*/) { NOT_BUILT(); }
