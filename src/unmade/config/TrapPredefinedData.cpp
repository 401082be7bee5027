/*
 * Describes the fields that trap records add to those of defences.
 */
#include "unmade/config/TrapPredefinedData.h"

DESCRIBE(TrapPredefinedData, DefencePredefinedData) { FIELDS(immunityID); }

DESCRIBE(TrapTimePredefinedData, TrapPredefinedData) {
  FIELDS(LastTimeDay, LastTimeHour, LastTimeMinute);
}
