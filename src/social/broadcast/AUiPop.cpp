#include "social/broadcast/AUiPop.h"

DESCRIBE(AUiPop, Component) {}

DESCRIBE(UIPopManager, Component) {}
