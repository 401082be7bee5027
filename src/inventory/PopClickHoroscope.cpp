#include "inventory/PopClickHoroscope.h"

DESCRIBE(PopClickHoroscope, NewEventDispatcher) {}
