#include "boot/PlayerBindingManager.h"

DESCRIBE(CheckBindingEvent, ZVSnsEvent) {}

DESCRIBE(PlayerBindingManager, Component) {}

DESCRIBE(PlayerEmailEvent, ZVSnsEvent) {}

DESCRIBE(PlayerLoginEvent, ZVSnsEvent) {}

DESCRIBE(PlayerRegisterEvent, ZVSnsEvent) {}
