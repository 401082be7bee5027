/*
 * Names the eight fields of a blessing record to DESCRIBE.
 */
#include "inventory/blessings/BlessingItemData.h"

DESCRIBE(BlessingItemData) {
  FIELDS(item_guid, item_code, place, position, level, quality, exp, target_id);
}
