#include "inventory/items/ResItem.h"

#include "core/json/ServerNameAttribute.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"

namespace Inv {

DESCRIBE(ResItem) { FIELDS(res_type, res_num); }

int ResItem::CurNum() const {
  const PlayerData& player = *PlayerManager::instance()->Player;
  switch (res_type) {
    case RESOURCE_Gold:
      return player.GetGold();
    case RESOURCE_Food:
      return player.GetFood();
    case RESOURCE_Diamond:
      return player.GetGem();
    case RESOURCE_Iron:
      return player.GetIron();
    default:
      return 0;
  }
}

DESCRIBE(CodeInfo) { FIELDS(item_code, num); }

DESCRIBE(ServerConvertItemData) {
  FIELDS(code, ItemsCodes, UsedItems, GainItems, svRes);
  MARK(ItemsCodes, ServerNameAttribute{"item_codes"});
  MARK(UsedItems, ServerNameAttribute{"use_items"});
  MARK(GainItems, ServerNameAttribute{"items"});
  MARK(svRes, ServerNameAttribute{"res"});
}

}  // namespace Inv
