/*
 * Describes the manager of wall runes and the observer interface beside it. The manager's methods
 * look runes up by wall, count them by level or item code, send upgrades and fills to the server,
 * and take the replies. Observers are added and removed by pointer.
 */
#include "base/WallRuneManager.h"

namespace QuvData {

DESCRIBE(IDefenseProductiveObserver) {}

DESCRIBE(WallRuneManager) {}

WallRuneManager::RunePtr WallRuneManager::GetWallRune(int /*wallUid*/, bool /*friendly*/) {
  NOT_BUILT();
}

WallRuneManager::ConfPtr WallRuneManager::FirstRuneConf() { NOT_BUILT(); }

WallRuneManager::ConfPtr WallRuneManager::MaxRuneConf() { NOT_BUILT(); }

int WallRuneManager::MaxRunLevel() { NOT_BUILT(); }

WallRuneManager::RunePtr WallRuneManager::MaxWallRune() { NOT_BUILT(); }

bool WallRuneManager::HasAllWallLevels() { NOT_BUILT(); }

bool WallRuneManager::HasSelectRuneAllLevels(WallRuneData* /*rune*/) { NOT_BUILT(); }

// The argument's type picks the overload: a number is taken as a rune level, a string as an item
// code.
int WallRuneManager::HasWallRuneNum(int /*rune_level*/) { NOT_BUILT(); }

int WallRuneManager::HasWallRuneNum(const std::string& /*item_code*/) { NOT_BUILT(); }

int WallRuneManager::HasWallRuneNumEx(const std::string& /*req_item_id*/) { NOT_BUILT(); }

std::shared_ptr<Inv::Item> WallRuneManager::GetRequiredWallRuneAcc(WallRuneData* /*rune*/) {
  NOT_BUILT();
}

void WallRuneManager::SetWallRunes(Runes /*runes*/, bool /*friendly*/) { NOT_BUILT(); }

void WallRuneManager::AddWallRune(const RunePtr& /*rune*/) { NOT_BUILT(); }

// The caller's onDone has the type that OnUpgradeWallRuneReceived takes, so it can be handed on
// from request to reply.
void WallRuneManager::UpgradeWallRune(const UpRuneDlg& /*onDone*/, int /*wall_uid*/,
                                      const std::string& /*item_guid*/) {
  NOT_BUILT();
}

void WallRuneManager::FliterShopWallRunes(ShopItems& /*items*/) { NOT_BUILT(); }

std::shared_ptr<DefenseProductiveData> WallRuneManager::GetDefenseProductive(int /*build_id*/,
                                                                             bool /*isPlayer*/,
                                                                             bool /*isReplay*/) {
  NOT_BUILT();
}

// The observer comes as a plain pointer, which carries no ownership; RemoveDefenseProductiveLister
// takes the same pointer.
void WallRuneManager::AddDefenseProductiveLister(IDefenseProductiveObserver* /*observer*/) {
  NOT_BUILT();
}

void WallRuneManager::RemoveDefenseProductiveLister(IDefenseProductiveObserver* /*observer*/) {
  NOT_BUILT();
}

// The callback type differs from that of a rune upgrade: ApplyPdvDlg here and in
// OnApplyDefenseProductiveReceived, UpRuneDlg there.
void WallRuneManager::SendApplyDefenseProductive(
    int /*build_id*/, int /*fill_type*/,
    const std::vector<std::shared_ptr<Inv::Item>>& /*used_items*/, const ApplyPdvDlg& /*onDone*/) {
  NOT_BUILT();
}

void WallRuneManager::OnUpgradeWallRuneReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/,
                                                const UpRuneDlg& /*onDone*/) {
  NOT_BUILT();
}

void WallRuneManager::OnApplyDefenseProductiveReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/,
                                                       const ApplyPdvDlg& /*onDone*/) {
  NOT_BUILT();
}

void WallRuneManager::SyncDefenseProductives(const ServerDefenseProductiveData& /*reply*/) {
  NOT_BUILT();
}

void WallRuneManager::SyncUsedItems(const ServerDefenseProductiveData& /*reply*/) { NOT_BUILT(); }

void WallRuneManager::NotifyAllProductiveListers() { NOT_BUILT(); }

}  // namespace QuvData
