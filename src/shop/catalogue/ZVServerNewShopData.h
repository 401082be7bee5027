// Shop lists that are fetched when their page opens.
#pragma once

#include "net/requests/BaseServerData.h"
#include "net/requests/ZVSnsEvent.h"

namespace Conf {
struct NewShopItemConfig;
}  // namespace Conf

namespace EWarEvent {
struct Data;
}  // namespace EWarEvent

namespace QuvData {

struct ZVServerNewShopData : BaseServerData {
  // None when the reply has no list.
  std::shared_ptr<std::vector<std::shared_ptr<Conf::NewShopItemConfig>>> item_list;
  DESCRIBED(ZVServerNewShopData)
};

class GetHeroSoulItemEvent : public ZVSnsEvent {
 public:
  std::shared_ptr<ZVServerNewShopData> Data();

 private:
  static constexpr const char* api_name = "newshop.getHeroSoulItem";
  DESCRIBED(GetHeroSoulItemEvent)
};

class GetSkinShopItemEvent : public ZVSnsEvent {
 public:
  std::shared_ptr<ZVServerNewShopData> Data();

 private:
  static constexpr const char* api_name = "newshop.getSkinItem";
  DESCRIBED(GetSkinShopItemEvent)
};

}  // namespace QuvData
