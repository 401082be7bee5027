/*
 * Describes three network events: one fetches a home map, one fetches an EWar map and one saves an
 * EWar map. Each takes its input through SetData, and both fetching events hand out the same
 * MapData type.
 */
#include "base_ui/GetHomeMapSettingEvent.h"

DESCRIBE(GetHomeMapSettingEvent::MapData) { FIELDS(code, mapSetting); }

DESCRIBE(GetHomeMapSettingEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetHomeMapSettingEvent::SetData(const std::string& /*uid*/, int /*slot*/) { NOT_BUILT(); }

// Returns a reference to a shared pointer; copy the pointer to keep the data beyond the life of
// the event.
const std::shared_ptr<GetHomeMapSettingEvent::MapData>& GetHomeMapSettingEvent::ServerMapData() {
  NOT_BUILT();
}

DESCRIBE(GetEWarMapSettingEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetEWarMapSettingEvent::SetData(const std::string& /*uid*/) { NOT_BUILT(); }

const std::shared_ptr<GetHomeMapSettingEvent::MapData>& GetEWarMapSettingEvent::ServerMapData() {
  NOT_BUILT();
}

DESCRIBE(SaveAndApplyEWarMapSettingEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SaveAndApplyEWarMapSettingEvent::SetData(const std::string& /*uid*/, const JsonList& /*map*/) {
  NOT_BUILT();
}

void SaveAndApplyEWarMapSettingEvent::decode() { NOT_BUILT(); }
