/*
 * Fills the requests that fetch layouts or save and apply one, and turns replies into MapData.
 * SetData has to run before the request is sent, and ServerMapData makes sense only after the
 * reply has come, since it works from RecvData.
 */
#include "base_ui/layout_editor/GetHomeMapSettingEvent.h"

#include "base_ui/layout_editor/VirtualSceneSimulator.h"
#include "net/requests/Reply.h"

DESCRIBE(GetHomeMapSettingEvent::MapData) { FIELDS(code, mapSetting); }

DESCRIBE(GetHomeMapSettingEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetHomeMapSettingEvent::SetData(const std::string& uid, int slot) {
  addJsonData("uid", uid);
  addJsonData("slot", slot);
}

const std::shared_ptr<GetHomeMapSettingEvent::MapData>& GetHomeMapSettingEvent::ServerMapData() {
  // The caller gets a reference; to keep the layout beyond the event, copy the shared_ptr.
  return recordOnce(mData, RecvData());
}

DESCRIBE(GetEWarMapSettingEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetEWarMapSettingEvent::SetData(const std::string& uid) { addJsonData("uid", uid); }

const std::shared_ptr<GetHomeMapSettingEvent::MapData>& GetEWarMapSettingEvent::ServerMapData() {
  return recordOnce(mData, RecvData());
}

DESCRIBE(SaveAndApplyEWarMapSettingEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SaveAndApplyEWarMapSettingEvent::SetData(const std::string& uid, const JsonList& map) {
  addJsonData("mapSetting", map);
  addJsonData("uid", uid);
}
