// Purchases for gems: items, heroes, room in the bag; and when the player last bought what.
#pragma once

#include "game/player/ServerResData.h"
#include "net/requests/ZVSnsEvent.h"

enum QELBugleID : int;
struct HeroData;
namespace Inv {
struct Item;
}

class BuyItemEvent : public ZVSnsEvent {
 public:
  struct ShopData {
    int code = 0;
    int error = 0;
    int gem = 0, oil = 0, gold = 0;
    DESCRIBED(ShopData)
  };

  int shop_code = 0;

  const std::shared_ptr<ShopData>& Data();
  std::vector<std::shared_ptr<Inv::Item>> Items();
  int getBuglesByType(QELBugleID kind) const;  // how many horns of this kind were bought
  void reinitGem();                            // takes over the player's resources

  void encode() override;

 private:
  static constexpr const char* api_name = "shop.buyItem";

  std::shared_ptr<ShopData> mData;
  DESCRIBED(BuyItemEvent)
};

struct InvBuyHeroEvent_HeroServerData {
  int hero_id = 0;
  int level = 0;
  int slot_index = 0;
  int defence = 0;  // where the hero stands guard
  int hp = 0;
  int exp = 0;
  int recover_start_time = 0;

  std::shared_ptr<HeroData> NewHeroData() const;
  DESCRIBED(InvBuyHeroEvent_HeroServerData)
};

class InvBuyHeroEvent : public ZVSnsEvent {
 public:
  using HeroServerData = InvBuyHeroEvent_HeroServerData;

  struct ResultData {
    int code = 0;
    ServerResData res;
    std::shared_ptr<HeroServerData> hero;
    DESCRIBED(ResultData)
  };

  int shop_code = 0;

  const std::shared_ptr<ResultData>& Data();

  void encode() override;

 private:
  static constexpr const char* api_name = "shop.buyHero";

  std::shared_ptr<ResultData> mData;
  DESCRIBED(InvBuyHeroEvent)
};

class InvBuyBagEvent : public ZVSnsEvent {
 public:
  const std::shared_ptr<JsonMap>& Data() { return RecvData(); }
  void reinitGem();

 private:
  static constexpr const char* api_name = "item.buyBag";
  DESCRIBED(InvBuyBagEvent)
};

class GetAllItemsEvent : public ZVSnsEvent {
 public:
  void setData() {}  // no parameters
  void getData();

 private:
  static constexpr const char* api_name = "shop.getItems";
  DESCRIBED(GetAllItemsEvent)
};

class SetItemEvent : public ZVSnsEvent {
 public:
  bool setData();  // false when nothing has changed

 private:
  static constexpr const char* api_name = "item.setItems";
  DESCRIBED(SetItemEvent)
};
