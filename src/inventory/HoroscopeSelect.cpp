#include "inventory/HoroscopeSelect.h"

DESCRIBE(HoroscopeSelect, NewEventDispatcher) {}
