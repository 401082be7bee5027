/*
 * Declares three events under ZVSnsEvent and the data type of a fetched map. Being structs, they
 * inherit publicly by default.
 */
#pragma once

#include "net/ZVSnsEvent.h"

/* Declared ahead so that the event can alias it as MapData before its definition. */
struct GetHomeMapSettingEvent_MapData;

struct GetEWarMapSettingEvent : ZVSnsEvent {
  DESCRIBED(GetEWarMapSettingEvent)
};

struct GetHomeMapSettingEvent : ZVSnsEvent {
  using MapData = GetHomeMapSettingEvent_MapData;
  DESCRIBED(GetHomeMapSettingEvent)
};

struct GetHomeMapSettingEvent_MapData {
  DESCRIBED(GetHomeMapSettingEvent_MapData)
};

struct SaveAndApplyEWarMapSettingEvent : ZVSnsEvent {
  DESCRIBED(SaveAndApplyEWarMapSettingEvent)
};
