/*
 * Registers BlessingItemData with an empty description, listing no fields.
 */
#include "inventory/BlessingItemData.h"

DESCRIBE(BlessingItemData) {}
