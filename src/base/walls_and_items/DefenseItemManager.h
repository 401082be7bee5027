// The defence items of the player's buildings: asks the server to mount, sell and repair them, and
// lets the buildings know what came of it. The items themselves lie in the extra data of the base.
#pragma once

#include "core/json/JsonValue.h"
#include "core/patterns/Singleton.h"

namespace QuvData {

struct EquipDefenseItem;
struct MapExtraData;
struct ServerDefenseItemData;

class DefenseItemManager : public Gof::Singleton<DefenseItemManager> {
 public:
  using ItemPtr = std::shared_ptr<EquipDefenseItem>;

  ItemPtr FindDefenseItem(int buildUid);           // of the base that is shown
  std::shared_ptr<JsonList> GetBeAttackedArray();  // whose went off in the battle; none for nobody
  int HasDefenseItemNum(const std::string& item_code);
  bool HasRepairDefenseItem();
  int RepairAllDefenseItemsCost();

  void SendApplyDefenseItemEvent(int buildUid, const std::string& item_code, const Action& mounted);
  void SendRemoveDefenseItemEvent(int buildUid);
  void SendRepairDefenseItemsEvent(const std::vector<int>& buildUids);
  void RepairDefenseItem(const ItemPtr& item);
  void RepairAllDefenseItems();

 private:
  MapExtraData& Take(const ServerDefenseItemData& reply);
  void TakeChanged(const ServerDefenseItemData& reply);
  void RefreshUi(const std::vector<ItemPtr>& list);
  DESCRIBED(DefenseItemManager)
};

}  // namespace QuvData
