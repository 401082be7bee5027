#include "base_ui/layout_editor/SaveHomeMapSettingEvent.h"

DESCRIBE(SaveEWarMapSettingEvent, ZVSnsEvent) {}

DESCRIBE(SaveHomeMapSettingEvent, ZVSnsEvent) {}
