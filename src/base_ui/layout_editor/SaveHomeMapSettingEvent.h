#pragma once

#include "net/ZVSnsEvent.h"

struct SaveEWarMapSettingEvent : ZVSnsEvent {
  DESCRIBED(SaveEWarMapSettingEvent)
};

struct SaveHomeMapSettingEvent : ZVSnsEvent {
  DESCRIBED(SaveHomeMapSettingEvent)
};
