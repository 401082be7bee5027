#include "ui/TabControl.h"

DESCRIBE(TabControl, Component) {}

DESCRIBE(ToggleController, Component) {}
