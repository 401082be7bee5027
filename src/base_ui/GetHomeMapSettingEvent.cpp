#include "base_ui/GetHomeMapSettingEvent.h"

DESCRIBE(GetEWarMapSettingEvent, ZVSnsEvent) {}

DESCRIBE(GetHomeMapSettingEvent, ZVSnsEvent) {}

DESCRIBE(GetHomeMapSettingEvent_MapData) {}

DESCRIBE(SaveAndApplyEWarMapSettingEvent, ZVSnsEvent) {}
