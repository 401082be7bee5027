#include "inventory/PopBlessComposeTip.h"

DESCRIBE(PopBlessComposeTip, NewEventDispatcher) {}
