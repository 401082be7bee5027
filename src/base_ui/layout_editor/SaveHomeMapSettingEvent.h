// Keeps a layout of the base: one of the home's three, or that for the alliance war.
#pragma once

#include "net/requests/ZVSnsEvent.h"

class SaveHomeMapSettingEvent : public ZVSnsEvent {
 public:
  void SetData(const std::string& uid, const JsonList& map, int slot);

 private:
  static constexpr const char* api_name = "map.saveHomeMapSettingSlot";
  DESCRIBED(SaveHomeMapSettingEvent)
};

class SaveEWarMapSettingEvent : public ZVSnsEvent {
 public:
  void SetData(const std::string& uid, const JsonList& map);

 private:
  static constexpr const char* api_name = "map.saveUnionWarMapSetting";
  DESCRIBED(SaveEWarMapSettingEvent)
};
