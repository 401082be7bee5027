// Opens a gift from a pet raid.
#pragma once

#include "net/requests/BaseServerData.h"
#include "net/requests/ZVSnsEvent.h"

namespace Inv {
struct Item;
}  // namespace Inv

namespace QelPet {

struct ServerPetRaidGiftData : QuvData::BaseServerData {
  std::vector<std::shared_ptr<Inv::Item>> gain_items;  // totals, after the opening
  std::shared_ptr<Inv::Item> item;                     // the gift, as it is now

  void CalculateObtainItems();
  const std::shared_ptr<std::vector<std::shared_ptr<Inv::Item>>>& ObtainItems() const {
    return mObtainItems;
  }

 private:
  std::shared_ptr<std::vector<std::shared_ptr<Inv::Item>>> mObtainItems;
  DESCRIBED(ServerPetRaidGiftData)
};

class InvUsePetRaidGiftEvent : public ZVSnsEvent {
 public:
  void SetData(const std::string& item_guid);
  std::shared_ptr<ServerPetRaidGiftData> Data();

 private:
  static constexpr const char* api_name = "item.useItem";
  DESCRIBED(InvUsePetRaidGiftEvent)
};

}  // namespace QelPet
