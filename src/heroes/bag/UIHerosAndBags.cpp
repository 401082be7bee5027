#include "heroes/bag/UIHerosAndBags.h"

DESCRIBE(UIHerosAndBags, Component, ZVTools::IEventMessage) {}

DESCRIBE(UIHerosAndBags::IsItemDataValid) {}

DESCRIBE(UIHerosAndBags::NewUiItem) {}

DESCRIBE(UIHerosAndBags::UiBagTabsRef) {}

DESCRIBE(UIHerosAndBags::UiRootGroup) {}

DESCRIBE(UIHerosAndBags::UiTabRef) {}
