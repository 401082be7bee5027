// Purchases in the backend's own shop.
#pragma once

#include "game/player/Resource.h"
#include "net/requests/BaseServerData.h"
#include "net/requests/ZVSnsEvent.h"

struct InvBuyHeroEvent_HeroServerData;

namespace EWarEvent {
struct Data;
}  // namespace EWarEvent

namespace Inv {
struct Item;
struct SkinData;
}  // namespace Inv

namespace QelPet {
struct PetSoul;
}  // namespace QelPet

namespace Conf {

struct NewshopBuyItem_ServerNewShopData : QuvData::BaseServerData {
  int state = 0;
  // What the player has now; below 0: not told.
  int gem = -1, gold = -1, oil = -1, iron = -1, arena_coin = -1;
  std::vector<std::shared_ptr<Inv::Item>> items;
  std::vector<std::shared_ptr<QelPet::PetSoul>> pet_soul;
  std::vector<std::shared_ptr<Inv::SkinData>> skin_list;
  std::shared_ptr<InvBuyHeroEvent_HeroServerData> hero;
  DESCRIBED(NewshopBuyItem_ServerNewShopData)
};

// Takes the price at once, if it is one in arena coins: replies do not tell when none are left.
void payWithArenaCoins(ZVSnsEvent& purchase, Resource resource, int price);

class NewshopBuyItem : public ZVSnsEvent {
 public:
  using ServerNewShopData = NewshopBuyItem_ServerNewShopData;

  void SetSendArguments(const std::string& shopCode);
  std::shared_ptr<ServerNewShopData> Data();

 private:
  static constexpr const char* api_name = "Newshop.buyItem";
  DESCRIBED(NewshopBuyItem)
};

class NewshopBuyVipItem : public ZVSnsEvent {
 public:
  void SetSendArguments(int slotIndex, const std::string& shopCode);
  std::shared_ptr<NewshopBuyItem_ServerNewShopData> Data();
  void encode() override;

 protected:
  std::string mApiName = "Newshop.buyVipItem";
  DESCRIBED(NewshopBuyVipItem)
};

class NewshopBuyVipPet : public NewshopBuyVipItem {
 public:
  NewshopBuyVipPet() { mApiName = "pet.buyPetShopItem"; }
  DESCRIBED(NewshopBuyVipPet)
};

}  // namespace Conf
