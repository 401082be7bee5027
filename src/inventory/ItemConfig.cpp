/*
 * Describes ItemConfig and Item_BreakdownConfig with empty field lists, so types built on
 * ItemConfig, such as GiftConfig, list their own fields.
 */
#include "inventory/ItemConfig.h"

DESCRIBE(ItemConfig) {}

DESCRIBE(Item_BreakdownConfig) {}
