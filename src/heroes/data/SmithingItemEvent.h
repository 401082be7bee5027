// Smithing raises one attribute of a piece of equipment, level by level. The server draws how much,
// and says what it has used up.
#pragma once

#include "game/player/ServerResData.h"
#include "net/requests/BaseServerData.h"
#include "net/requests/ZVSnsEvent.h"

namespace Inv {
struct Item;
struct SmithData;
}  // namespace Inv

namespace QuvData {

class SmithingItemEvent : public ZVSnsEvent {
 public:
  struct SmithServerData : Sns::BaseServerData {
    ServerResData res;
    std::vector<std::shared_ptr<Inv::Item>> use_items;
    std::shared_ptr<std::vector<std::shared_ptr<Inv::SmithData>>> smithing_item_list;
    DESCRIBED(SmithServerData)
  };

  void SetCustomData(const std::string& target_guid, int target_smithing_level,
                     const std::vector<std::string>& item_guids);
  std::shared_ptr<SmithServerData> Data();

 private:
  static constexpr const char* api_name = "item.smithingItem";
  DESCRIBED(SmithingItemEvent)
};

// Opens the next level.
class UpgradeSmithingItemEvent : public ZVSnsEvent {
 public:
  struct SmithServerData : Sns::BaseServerData {
    std::shared_ptr<std::vector<std::shared_ptr<Inv::SmithData>>> smithing_item_list;
    DESCRIBED(SmithServerData)
  };

  void SetCustomData(const std::string& target_guid, int target_smithing_level);
  std::shared_ptr<SmithServerData> Data();

 private:
  static constexpr const char* api_name = "item.upgradeSmithingItem";
  DESCRIBED(UpgradeSmithingItemEvent)
};

// Only its arrival counts.
class GetSmithingItemListEvent : public ZVSnsEvent {
 private:
  static constexpr const char* api_name = "item.getSmithingItemList";
  DESCRIBED(GetSmithingItemListEvent)
};

}  // namespace QuvData
