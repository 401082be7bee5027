// What belongs to a base beside its buildings: runes of walls, fillings of pet towers, defence
// items.
#pragma once

namespace QuvData {

struct DefenseProductiveData;
struct EquipDefenseItem;
struct WallRuneData;

struct MapExtraData {
  using Productives = std::vector<std::shared_ptr<DefenseProductiveData>>;
  using DefenseItems = std::vector<std::shared_ptr<EquipDefenseItem>>;

  std::vector<std::shared_ptr<WallRuneData>> wall_runes;
  Productives defense_productives;
  DefenseItems equip_defense_items;

  void SyncDefenseProductives(Productives list) { defense_productives = std::move(list); }
  std::shared_ptr<DefenseProductiveData> GetProductiveData(int buildUid) const;

  void ClearEquipDefenseItems() { equip_defense_items.clear(); }
  void SyncDefenseItems(const DefenseItems& list);  // updates by building, and adds
  std::shared_ptr<EquipDefenseItem> FindDefenseItemByTgtUid(int buildUid) const;
  DefenseItems FindMissingDefenseItems(const DefenseItems& list);  // takes them out
  static std::shared_ptr<EquipDefenseItem> FindDefenseItemFromList(const DefenseItems& list,
                                                                   int buildUid);
  DESCRIBED(MapExtraData)
};

}  // namespace QuvData
