/*
 * Registers limitCount as a described field of this data asset.
 */
#include "config/superseded/ServerStatePreData.h"

DESCRIBE(ServerStatePreData, DataAsset) { FIELDS(limitCount); }
