/*
 * Reads how much of a resource the player holds and lists the fields by which these small records
 * are read and written.
 */
#include "inventory/items/ResItem.h"

#include "core/json/ServerNameAttribute.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/player/Purse.h"

namespace Inv {

DESCRIBE(ResItem) { FIELDS(res_type, res_num); }

// Never below zero: an amount of -3 counts as 0.
int ResItem::CurNum() const { return std::max(Purse::amountOf(::player(), res_type), 0); }

DESCRIBE(CodeInfo) { FIELDS(item_code, num); }

DESCRIBE(ServerConvertItemData) {
  FIELDS(code, ItemsCodes, UsedItems, GainItems, svRes);
  // The reply's names differ from the fields': GainItems comes from "items", UsedItems from
  // "use_items".
  MARK(ItemsCodes, ServerNameAttribute{"item_codes"});
  MARK(UsedItems, ServerNameAttribute{"use_items"});
  MARK(GainItems, ServerNameAttribute{"items"});
  MARK(svRes, ServerNameAttribute{"res"});
}

}  // namespace Inv
