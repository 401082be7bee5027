/*
 * Describes both decoration types by their bases, without fields of their own.
 */
#include "config/buildings/DecorationPreData.h"

DESCRIBE(DecorationBasePreData, BuildingBasePredefinedData) {}

DESCRIBE(DecorationPreData, DataAsset) {}
