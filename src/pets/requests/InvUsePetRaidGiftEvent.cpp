/*
 * Sends the use of a raid gift and works out from the totals in the reply how much the player
 * gained.
 */
#include "pets/requests/InvUsePetRaidGiftEvent.h"

#include "inventory/items/Item.h"
#include "net/requests/Reply.h"
#include "pets/collection/PetManager.h"

namespace QelPet {

DESCRIBE(ServerPetRaidGiftData, QuvData::BaseServerData) { FIELDS(gain_items, item); }

void ServerPetRaidGiftData::CalculateObtainItems() {
  mObtainItems = std::make_shared<std::vector<std::shared_ptr<Inv::Item>>>();
  for (const std::shared_ptr<Inv::Item>& gained : gain_items) {
    if (!gained) continue;  // no table has its code
    // Made from the runtime type, so a subclass of Item stays what it is. Working on a copy leaves
    // the totals in gain_items as they came.
    const auto obtained = Inv::Item::NewInstance(*typeOf(*gained));
    obtained->CopyProperties(*gained);
    const auto owned = PetManager::Instance()->FindItemByGuid(gained->item_guid);
    // With 5 owned and a total of 8, the gain is 3; an item not yet owned keeps its whole stack.
    // This has to run before the totals reach the owned items, or the difference is 0.
    if (owned) obtained->stack = gained->stack - owned->stack;
    mObtainItems->push_back(obtained);
  }
}

DESCRIBE(InvUsePetRaidGiftEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void InvUsePetRaidGiftEvent::SetData(const std::string& item_guid) {
  addJsonData("type", 3);
  addJsonData("target_id", 1);
  addJsonData("item_guid", item_guid);
}

std::shared_ptr<ServerPetRaidGiftData> InvUsePetRaidGiftEvent::Data() {
  return recordOf<ServerPetRaidGiftData>(RecvData());
}

}  // namespace QelPet
