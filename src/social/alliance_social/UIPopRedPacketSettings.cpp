#include "social/alliance_social/UIPopRedPacketSettings.h"

DESCRIBE(UIPopRedPacketSettings, Component) {}

DESCRIBE(UIPopRedPacketSettings::UINumberRef) {}

DESCRIBE(UIPopRedPacketSettings::UIPeopleSettingRef, UIPopRedPacketSettings::UINumberRef) {}

DESCRIBE(UIPopRedPacketSettings::UIRedPacketRef, UIPopRedPacketSettings::UINumberRef) {}
