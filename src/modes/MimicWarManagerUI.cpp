#include "modes/MimicWarManagerUI.h"

namespace MimicWar {

DESCRIBE(MimicWarManagerUI, Component, Gof::IQelObserver) {}

DESCRIBE_ENUM(MimicWarManagerUI::UIStatus) { MEMBERS(); }

DESCRIBE(MimicWarManagerUI_UIPlayerRef) {}

}  // namespace MimicWar
