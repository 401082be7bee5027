/*
 * Describes ServerStatePreData as a DataAsset whose one listed field is limitCount.
 */
#include "base/ServerStatePreData.h"

DESCRIBE(ServerStatePreData, DataAsset) { FIELDS(limitCount); }
