#include "inventory/HoroscopeComposeSetting.h"

DESCRIBE(HoroscopeComposeSelect, NewEventDispatcher) {}

DESCRIBE(HoroscopeComposeSetting, NewEventDispatcher) {}

DESCRIBE_ENUM(HoroscopeComposeSetting::SettingType) { MEMBERS(); }
