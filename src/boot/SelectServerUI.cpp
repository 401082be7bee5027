#include "boot/SelectServerUI.h"

DESCRIBE(SelectServerUI, Component) {}

DESCRIBE(ServerCard, Component) {}
