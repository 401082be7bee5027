/*
 * Describes the common base of data assets, without fields of its own.
 */
#include "engine/store/DataAsset.h"

DESCRIBE(DataAsset, Asset) {}
