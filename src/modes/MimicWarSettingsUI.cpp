#include "modes/MimicWarSettingsUI.h"

namespace MimicWar {

DESCRIBE(MimicWarSettingsUI, Component, Gof::IQelObserver) {}

}  // namespace MimicWar
