#include "inventory/ItemAssets.h"

DESCRIBE(GiftConfig, ItemConfig) {}

DESCRIBE(ItemAssets, DataAsset) {}
