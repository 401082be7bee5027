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
  using ReplyPtr = std::shared_ptr<ServerDefenseItemData>;
  using DefenseItemDlg = Delegate<void(const ReplyPtr& reply)>;
  using ItemPtr = std::shared_ptr<EquipDefenseItem>;

  ItemPtr FindDefenseItem(int buildUid);           // of the base that is shown
  std::shared_ptr<JsonList> GetBeAttackedArray();  // whose went off in the battle; none for nobody
  int HasDefenseItemNum(const std::string& item_code);
  bool HasRepairDefenseItem();
  int RepairAllDefenseItemsCost();

  void SendApplyDefenseItemEvent(int buildUid, const std::string& item_code,
                                 const DefenseItemDlg& onDone);
  void SendRemoveDefenseItemEvent(int buildUid, const DefenseItemDlg& onDone);
  void SendRepairDefenseItemsEvent(const std::vector<int>& buildUids, const DefenseItemDlg& onDone);
  void RepairDefenseItem(const ItemPtr& item, const DefenseItemDlg& onDone);
  void RepairAllDefenseItems(const DefenseItemDlg& onDone);

 private:
  void OnItemsReceived(const ReplyPtr& reply, const DefenseItemDlg& onDone);
  void OnItemRemoved(const ReplyPtr& reply, const DefenseItemDlg& onDone);
  MapExtraData* CheckAndSetDefenseItems(const ReplyPtr& reply);  // none: refused
  void RefreshUi(const std::vector<ItemPtr>& list);
  DESCRIBED(DefenseItemManager)
};

}  // namespace QuvData
