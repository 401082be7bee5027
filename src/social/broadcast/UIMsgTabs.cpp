#include "social/broadcast/UIMsgTabs.h"

DESCRIBE(UIMsgTabs, Component) {}

DESCRIBE(UIMsgTips, Component) {}
