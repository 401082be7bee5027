/*
 * Registers the two trap records, each under its own base.
 */
#include "battle/defences/TrapPredefinedData.h"

DESCRIBE(TrapPredefinedData, DefencePredefinedData) {}

DESCRIBE(TrapTimePredefinedData, TrapPredefinedData) {}
