/*
 * Names the fields that a table cell or JSON key can fill.
 */
#include "config/core/AssetsItem.h"

DESCRIBE(AssetsItem) { FIELDS(item_code, level, stack); }
