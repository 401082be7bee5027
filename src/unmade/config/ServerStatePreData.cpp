/*
 * Names the list of limits as the asset's only field.
 */
#include "unmade/config/ServerStatePreData.h"

DESCRIBE(ServerStatePreData, DataAsset) { FIELDS(limitCount); }
