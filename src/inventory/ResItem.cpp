/*
 * Lists the fields of three plain records: a resource with its amount, an item code with a count,
 * and the result of a conversion with used and gained items.
 */
#include "inventory/ResItem.h"

namespace Inv {

DESCRIBE(ResItem) { FIELDS(res_type, res_num); }

int ResItem::CurNum() const { NOT_BUILT(); }

DESCRIBE(CodeInfo) { FIELDS(item_code, num); }

DESCRIBE(ServerConvertItemData) { FIELDS(code, ItemsCodes, UsedItems, GainItems, svRes); }

}  // namespace Inv
