// Blessings on heroes, troops and buildings, and composing one blessing into another.
#pragma once

#include "net/requests/ZVSnsEvent.h"

// A forward declaration is enough for the shared pointers below. Code that looks into a blessing
// has to include BlessingItemData.h itself.
struct BlessingItemData;

class SendBlessEquipEvent : public ZVSnsEvent {
 public:
  struct EquipData {
    int code = 0;
    // A list, so one request can report several blessings taken off, or none.
    std::vector<std::shared_ptr<BlessingItemData>> be_unequip_item;  // which the new one replaced
    std::shared_ptr<BlessingItemData> equip_item;
    DESCRIBED(EquipData)
  };

  // The target is an object id, or the unique id of a building.
  void SetRequestData(const std::string& uid, int place, int position, const std::string& targetID);
  std::shared_ptr<EquipData> Data();

 private:
  static constexpr const char* api_name = "Blessing.equipItem";
  DESCRIBED(SendBlessEquipEvent)
};

class SendBlessUnEquipEvent : public ZVSnsEvent {
 public:
  struct UnEquipData {
    int code = 0;
    std::vector<std::shared_ptr<BlessingItemData>> be_unequip_item;
    DESCRIBED(UnEquipData)
  };

  // Unlike equipping, this takes no target id: the request names the blessing by its uid and gives
  // the place and bag position.
  void SetRequestData(const std::string& uid, int place, int position);
  std::shared_ptr<UnEquipData> Data();

 private:
  static constexpr const char* api_name = "Blessing.unequipItem";
  DESCRIBED(SendBlessUnEquipEvent)
};

class SendBlessComposeEvent : public ZVSnsEvent {
 public:
  struct ComposeData {
    int code = 0;
    std::shared_ptr<BlessingItemData> item;
    DESCRIBED(ComposeData)
  };

  // Both are guids of blessings: the one that is used, then the one it is composed into.
  void SetRequestData(const std::string& used, const std::string& target);
  std::shared_ptr<ComposeData> Data();

 private:
  static constexpr const char* api_name = "Blessing.composeItem";
  DESCRIBED(SendBlessComposeEvent)
};

// Composes the whole bag.
class SendBlessVipComposeEvent : public ZVSnsEvent {
 public:
  // Besides the single item, as in ComposeData, this has a list for the bag, since the request
  // covers more than one chosen blessing.
  struct VipComposeData {
    int code = 0;
    std::vector<std::shared_ptr<BlessingItemData>> player_bag;
    std::shared_ptr<BlessingItemData> item;
    DESCRIBED(VipComposeData)
  };

  // There is no SetRequestData() here, as the request names no blessings.
  std::shared_ptr<VipComposeData> Data();

 private:
  static constexpr const char* api_name = "Blessing.vipComposeItem";
  DESCRIBED(SendBlessVipComposeEvent)
};
