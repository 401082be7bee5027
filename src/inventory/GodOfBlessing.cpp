#include "inventory/GodOfBlessing.h"

DESCRIBE(GodOfBlessing, NewEventDispatcher) {}
