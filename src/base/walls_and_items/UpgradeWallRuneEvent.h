// Raising the rune of a wall, and the runes that the shop offers.
#pragma once

#include "net/requests/ZVSnsEvent.h"

struct ServerResData;
namespace Inv {
struct Item;
}

namespace QuvData {

struct WallRuneData;
struct ZVServerNewShopData;

struct UpgradeWallRuneEvent_ServerData {
  std::shared_ptr<Inv::Item> item;  // that was spent, as it is now
  std::shared_ptr<WallRuneData> wallRune;
  std::shared_ptr<ServerResData> res;  // what the player has now
  int code = 0;
  std::string msg;
  DESCRIBED(UpgradeWallRuneEvent_ServerData)
};

class UpgradeWallRuneEvent : public ZVSnsEvent {
 public:
  using ServerData = UpgradeWallRuneEvent_ServerData;

  void SetData(int build_id, const std::string& item_guid);
  std::shared_ptr<ServerData> Data();

 private:
  static constexpr const char* api_name = "build.upgradeWall";
  DESCRIBED(UpgradeWallRuneEvent)
};

class GetWallRuneShopDataEvent : public ZVSnsEvent {
 public:
  std::shared_ptr<ZVServerNewShopData> Data();

 private:
  static constexpr const char* api_name = "newshop.getWallRuneItem";
  DESCRIBED(GetWallRuneShopDataEvent)
};

}  // namespace QuvData
