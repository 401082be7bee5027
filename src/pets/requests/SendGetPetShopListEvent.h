// The shop where the coins of pet battles are spent.
#pragma once

#include "game/player/ServerResData.h"
#include "net/requests/ZVSnsEvent.h"

namespace QelPet {

struct PetSoul;

// Stands outside the class under a joined name; the alias ShopItem in the class lets callers and
// DESCRIBE name it as if it were nested.
struct SendGetPetShopListEvent_ShopItem {
  int id = 0;
  int display_order = 0;
  int town_limit = 0;
  int enable = 0;
  std::string challenge_id;
  // The text to pass to SendBuyPetShopItemEvent::SetData, rather than the numeric id.
  std::string item_code;
  int stack = 0;
  std::string category;
  int item_type = 0;
  int price = 0;
  std::string price_type;
  std::string title, icon, background, desc;
  DESCRIBED(SendGetPetShopListEvent_ShopItem)
};

class SendGetPetShopListEvent : public ZVSnsEvent {
 public:
  using ShopItem = SendGetPetShopListEvent_ShopItem;
  struct ServerData {
    int code = 0;
    std::string msg;
    // Data neither sorts by display_order nor drops entries by enable, so a caller that wants this
    // has to do it.
    std::vector<std::shared_ptr<ShopItem>> item_list;
    DESCRIBED(ServerData)
  };

  std::shared_ptr<ServerData> Data();

 private:
  static constexpr const char* api_name = "petbattle.getShopList";
  DESCRIBED(SendGetPetShopListEvent)
};

struct SendBuyPetShopItemEvent_ServerData {
  int code = 0;
  std::string msg;
  ServerResData res;
  // A list, although a request names one item code, so do not count on exactly one soul.
  std::vector<std::shared_ptr<PetSoul>> pet_soul;
  DESCRIBED(SendBuyPetShopItemEvent_ServerData)
};

class SendBuyPetShopItemEvent : public ZVSnsEvent {
 public:
  using ServerData = SendBuyPetShopItemEvent_ServerData;

  void SetData(const std::string& item_code);
  std::shared_ptr<ServerData> Data();

 private:
  static constexpr const char* api_name = "petbattle.buyItem";
  DESCRIBED(SendBuyPetShopItemEvent)
};

}  // namespace QelPet
