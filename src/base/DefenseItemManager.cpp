/*
 * Describes the manager for defense items, which are looked up by the uid of the building they
 * belong to. The requests come in three kinds, apply, remove and repair, each with a Send function
 * and a matching Received function. All six take a DefenseItemDlg, so the caller's callback can
 * travel from the request to the handling of its reply. Applying and removing concern one
 * building, while a repair request takes a list of uids.
 */
#include "base/DefenseItemManager.h"

namespace QuvData {

// The description names no base, although the class derives from Gof::Singleton.
DESCRIBE(DefenseItemManager) {}

DefenseItemManager::ItemPtr DefenseItemManager::FindDefenseItem(int /*buildUid*/) { NOT_BUILT(); }

std::shared_ptr<JsonList> DefenseItemManager::GetBeAttackedArray() { NOT_BUILT(); }

int DefenseItemManager::HasDefenseItemNum(const std::string& /*item_code*/) { NOT_BUILT(); }

bool DefenseItemManager::HasRepairDefenseItem() { NOT_BUILT(); }

int DefenseItemManager::RepairAllDefenseItemsCost() { NOT_BUILT(); }

void DefenseItemManager::SendApplyDefenseItemEvent(int /*buildUid*/,
                                                   const std::string& /*item_code*/,
                                                   const DefenseItemDlg& /*onDone*/) {
  NOT_BUILT();
}

void DefenseItemManager::SendRemoveDefenseItemEvent(int /*buildUid*/,
                                                    const DefenseItemDlg& /*onDone*/) {
  NOT_BUILT();
}

void DefenseItemManager::SendRepairDefenseItemsEvent(const std::vector<int>& /*buildUids*/,
                                                     const DefenseItemDlg& /*onDone*/) {
  NOT_BUILT();
}

void DefenseItemManager::RepairDefenseItem(const ItemPtr& /*item*/,
                                           const DefenseItemDlg& /*onDone*/) {
  NOT_BUILT();
}

void DefenseItemManager::RepairAllDefenseItems(const DefenseItemDlg& /*onDone*/) { NOT_BUILT(); }

void DefenseItemManager::Send(const std::shared_ptr<ZVSnsEvent>& /*evt*/,
                              const DefenseItemDlg& /*onDone*/) {
  NOT_BUILT();
}

void DefenseItemManager::OnApplyDefenseItemReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/,
                                                    const DefenseItemDlg& /*onDone*/) {
  NOT_BUILT();
}

void DefenseItemManager::OnRemoveDefenseItemReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/,
                                                     const DefenseItemDlg& /*onDone*/) {
  NOT_BUILT();
}

void DefenseItemManager::OnRepairDefenseItemsReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/,
                                                      const DefenseItemDlg& /*onDone*/) {
  NOT_BUILT();
}

std::shared_ptr<MapExtraData> DefenseItemManager::CheckAndSetDefenseItems(
    const ReplyPtr& /*reply*/) {
  NOT_BUILT();
}

void DefenseItemManager::RefreshUi(const std::vector<ItemPtr>& /*list*/) { NOT_BUILT(); }

}  // namespace QuvData
