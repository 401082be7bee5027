#include "inventory/HoroscopeItem.h"

DESCRIBE(HoroscopeItem, NewEventDispatcher) {}
