// Mounting, selling and repairing the defence items of buildings, and filling pet towers.
#pragma once

#include "net/requests/BaseServerData.h"
#include "net/requests/ZVSnsEvent.h"

struct ServerResData;
namespace Inv {
struct Item;
}
namespace QelPet {
struct PetSoul;
}

namespace QuvData {

struct DefenseProductiveData;
struct EquipDefenseItem;

// The one answer to mounting, removing and repairing, so DefenseItemManager can take in all three
// the same way. It checks res before use, so an answer without resources leaves those of the
// player alone.
struct ServerDefenseItemData : BaseServerData {
  std::vector<std::shared_ptr<Inv::Item>> used_items;  // of the bag, as they are now
  std::vector<std::shared_ptr<EquipDefenseItem>> equip_defense_items;
  std::shared_ptr<ServerResData> res;  // what the player has now
  DESCRIBED(ServerDefenseItemData)
};

struct ServerDefenseProductiveData : BaseServerData {
  // A pointer to the list, unlike items below, so a null list can be told from an empty one; check
  // it before going through it.
  std::shared_ptr<std::vector<std::shared_ptr<DefenseProductiveData>>> defense_productives;
  std::vector<std::shared_ptr<QelPet::PetSoul>> items;
  std::shared_ptr<ServerResData> res;
  DESCRIBED(ServerDefenseProductiveData)
};

class ApplyDefenseItemEvent : public ZVSnsEvent {
 public:
  void SetData(int build_id, const std::string& item_code);
  std::shared_ptr<ServerDefenseItemData> Data();

 private:
  // The server call this request stands for; the DESCRIBE in the source file lists it among the
  // constants of the class.
  static constexpr const char* api_name = "build.applyDefenseItem";
  DESCRIBED(ApplyDefenseItemEvent)
};

class RemoveDefenseItemEvent : public ZVSnsEvent {
 public:
  void SetData(int build_id);
  std::shared_ptr<ServerDefenseItemData> Data();

 private:
  static constexpr const char* api_name = "build.removeDefenseItem";
  DESCRIBED(RemoveDefenseItemEvent)
};

class RepairDefenseItemsEvent : public ZVSnsEvent {
 public:
  // Takes a list even for a single repair: RepairDefenseItem passes a list of one id.
  void SetData(const std::vector<int>& build_id_list);
  std::shared_ptr<ServerDefenseItemData> Data();

 private:
  static constexpr const char* api_name = "build.repairDefenseItems";
  DESCRIBED(RepairDefenseItemsEvent)
};

class SendDefenseProductiveEvent : public ZVSnsEvent {
 public:
  // The items to be used up go along as whole objects, not as codes as in ApplyDefenseItemEvent.
  void SetData(int build_id, int fill_type,
               const std::vector<std::shared_ptr<Inv::Item>>& used_items);
  std::shared_ptr<ServerDefenseProductiveData> Data();

 private:
  static constexpr const char* api_name = "build.applyDefenseProductive";
  DESCRIBED(SendDefenseProductiveEvent)
};

}  // namespace QuvData
