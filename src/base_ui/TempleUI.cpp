#include "base_ui/TempleUI.h"

DESCRIBE(TempleInfoUI, Component) {}

DESCRIBE(TempleUI, Component) {}
