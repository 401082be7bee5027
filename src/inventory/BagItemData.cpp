#include "inventory/BagItemData.h"

DESCRIBE(BagItemData) {}
