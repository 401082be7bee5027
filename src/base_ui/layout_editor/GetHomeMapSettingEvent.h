// Saved layouts of the base: one of the home's three, and that for the alliance war.
#pragma once

#include "net/requests/ZVSnsEvent.h"

namespace ZVTools {
struct VirtualSceneSimulator_LocalBuildData;
}

// Serves the replies for both the home and the war layouts. Its field names are repeated in the
// FIELDS list of the source file, so a rename has to be made in both places.
struct GetHomeMapSettingEvent_MapData {
  int code = 0;
  std::vector<std::shared_ptr<ZVTools::VirtualSceneSimulator_LocalBuildData>> mapSetting;
  DESCRIBED(GetHomeMapSettingEvent_MapData)
};

class GetHomeMapSettingEvent : public ZVSnsEvent {
 public:
  using MapData = GetHomeMapSettingEvent_MapData;

  void SetData(const std::string& uid, int slot);  // 0 to 2
  const std::shared_ptr<MapData>& ServerMapData();

 private:
  static constexpr const char* api_name = "map.getHomeMapSettingSlot";

  // Handed to recordOnce together with the reply, each time ServerMapData is called.
  std::shared_ptr<MapData> mData;
  DESCRIBED(GetHomeMapSettingEvent)
};

// Takes no slot, unlike the request for the home, as it asks for the single war layout of a uid.
class GetEWarMapSettingEvent : public ZVSnsEvent {
 public:
  void SetData(const std::string& uid);
  const std::shared_ptr<GetHomeMapSettingEvent::MapData>& ServerMapData();

 private:
  static constexpr const char* api_name = "map.getUnionWarMapSetting";

  std::shared_ptr<GetHomeMapSettingEvent::MapData> mData;
  DESCRIBED(GetEWarMapSettingEvent)
};

// Has no record for its reply: it only carries the layout out.
class SaveAndApplyEWarMapSettingEvent : public ZVSnsEvent {
 public:
  void SetData(const std::string& uid, const JsonList& map);

 private:
  static constexpr const char* api_name = "map.saveAndApplyUnionWarMapSetting";
  DESCRIBED(SaveAndApplyEWarMapSettingEvent)
};
