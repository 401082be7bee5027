/*
 * Puts the old and new level into the event's JSON data.
 */
#include "unmade/api/player/LogLevelUp.h"

DESCRIBE(LogLevelUp, ZVSnsEvent) { CONSTANTS(api_name); }

void LogLevelUp::setData(int old_lv, int new_lv) {
  addJsonData("old_lv", old_lv);
  addJsonData("new_lv", new_lv);
}
