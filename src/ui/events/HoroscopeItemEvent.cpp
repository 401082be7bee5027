/*
 * Describes the blessing and horoscope events; only the selection event adds a field.
 */
#include "ui/events/HoroscopeItemEvent.h"

DESCRIBE(BlessOnceEvent, NewBaseEvent) {}

DESCRIBE(HoroscopeItemEvent, NewBaseEvent) {}

DESCRIBE(HoroscopeSelectEvent, NewBaseEvent) { FIELDS(isClick); }
