/*
 * Puts a layout and a uid into the requests that store it; the home's request also names a slot,
 * which the war's does not need.
 */
#include "base_ui/layout_editor/SaveHomeMapSettingEvent.h"

DESCRIBE(SaveHomeMapSettingEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SaveHomeMapSettingEvent::SetData(const std::string& uid, const JsonList& map, int slot) {
  addJsonData("mapSetting", map);
  addJsonData("uid", uid);
  addJsonData("slot", slot);
}

DESCRIBE(SaveEWarMapSettingEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SaveEWarMapSettingEvent::SetData(const std::string& uid, const JsonList& map) {
  addJsonData("mapSetting", map);
  addJsonData("uid", uid);
}
