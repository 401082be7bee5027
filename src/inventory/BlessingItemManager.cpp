/*
 * Registers the blessing manager, its place enum and its small config records, and defines the
 * manager's methods. The interface groups items by place and, in many calls, by an isPlayer flag.
 * Changes come in pairs of overloads, for a list and for a single item, and combat queries come in
 * pairs that take either an object or plain ids. The method bodies hold NOT_BUILT() alone, so they
 * read no argument and show no order of calls.
 */
#include "inventory/BlessingItemManager.h"

// The names must match the enumerators in the header, where their numbers are fixed.
DESCRIBE_ENUM(BlessingItemManager_ItemPlace) {
  MEMBERS(OnUI, InBag, InHero, InArmy, InBuilding, Other);
}

DESCRIBE(BlessingSwith) { FIELDS(blessing_isopen); }

DESCRIBE(BlessToBag) { FIELDS(bless_auto_to_bag_quality); }

// The qualified name is an alias inside the manager; the type itself is
// BlessingItemManager_BlessingSettingConf at file scope.
DESCRIBE(BlessingItemManager::BlessingSettingConf) { FIELDS(blessing_required_town_lv); }

DESCRIBE(BlessingItemManager::BuildingIgnoreConf) { FIELDS(blessing_build_types); }

// The result is a reference, so the vector has to outlive the call and cannot be a local.
const std::vector<QELObjectID>& BlessingItemManager_BuildingIgnoreConf::BuildingIds() {
  NOT_BUILT();
}

DESCRIBE(BlessingItemManager) {}

BlessingItemManager* BlessingItemManager::Instance() { NOT_BUILT(); }

// Returns a mutable reference, so what a caller changes through it is changed in the referenced
// list itself.
BlessingItemManager::Items& BlessingItemManager::GetAppointItems(ItemPlace /*place*/,
                                                                 bool /*isPlayer*/) {
  NOT_BUILT();
}

void BlessingItemManager::UpdateItem(const Items& /*items*/, ItemPlace /*place*/,
                                     bool /*isPlayer*/) {
  NOT_BUILT();
}

// The single-item form differs from the list form just in its first parameter; place and isPlayer
// keep the same order in both.
void BlessingItemManager::UpdateItem(const std::shared_ptr<BlessingItemData>& /*item*/,
                                     ItemPlace /*place*/, bool /*isPlayer*/) {
  NOT_BUILT();
}

void BlessingItemManager::SaveItem(const Items& /*items*/, ItemPlace /*place*/, bool /*isPlayer*/) {
  NOT_BUILT();
}

void BlessingItemManager::SaveItem(const std::shared_ptr<BlessingItemData>& /*item*/,
                                   ItemPlace /*place*/, bool /*isPlayer*/) {
  NOT_BUILT();
}

// Removal takes no isPlayer flag, unlike UpdateItem and SaveItem, so a caller cannot say whose
// item is meant.
void BlessingItemManager::RemoveItem(const Items& /*items*/, ItemPlace /*place*/) { NOT_BUILT(); }

void BlessingItemManager::RemoveItem(const std::shared_ptr<BlessingItemData>& /*item*/,
                                     ItemPlace /*place*/) {
  NOT_BUILT();
}

void BlessingItemManager::ForceDelectBlessing(const std::shared_ptr<BlessingItemData>& /*item*/) {
  NOT_BUILT();
}

// The list is returned by value, unlike in GetAppointItems, so adding or dropping entries touches
// just the caller's own list.
BlessingItemManager::Items BlessingItemManager::GetItemDatas(const std::string& /*targetId*/,
                                                             ItemPlace /*place*/,
                                                             bool /*isPlayer*/) {
  NOT_BUILT();
}

// Declared const, so it can be called through a const manager, unlike the manager's other methods
// here.
bool BlessingItemManager::CanToBag(int /*quality*/) const { NOT_BUILT(); }

bool BlessingItemManager::IsOpen() { NOT_BUILT(); }

bool BlessingItemManager::HasBlessing(int /*objectId*/) { NOT_BUILT(); }

// There is no return value; the one channel back to the caller in this signature is the onLoaded
// action.
void BlessingItemManager::GetPlayerBagInConfig(const Action& /*onLoaded*/) { NOT_BUILT(); }

void BlessingItemManager::OnBlessingItemReceived(const SendGetEquipsEvent_EquipsData& /*data*/) {
  NOT_BUILT();
}

int BlessingItemManager::AddBlessingAttack(const QELObject& /*object*/, int /*attack*/) {
  NOT_BUILT();
}

int BlessingItemManager::AddBlessingHP(const QELObject& /*object*/, int /*hp*/) { NOT_BUILT(); }

int BlessingItemManager::AddBlessingAnti(const QELObject& /*object*/, int /*kind*/,
                                         int /*targetId*/) {
  NOT_BUILT();
}

int BlessingItemManager::GetHpLv(const QELObject& /*object*/) { NOT_BUILT(); }

int BlessingItemManager::GetAtkValByHpLv(const QELObject& /*object*/, int /*level*/) {
  NOT_BUILT();
}

// The Ex form names its subject by object id, uid and side, for callers that hold no QELObject.
// The two ids are adjacent ints, so swapping them still compiles.
int BlessingItemManager::AddBlessingAttackEx(int /*objectId*/, int /*uid*/, bool /*isAttacker*/,
                                             int /*attack*/) {
  NOT_BUILT();
}

int BlessingItemManager::AddBlessingHPEx(int /*objectId*/, int /*uid*/, bool /*isAttacker*/,
                                         int /*hp*/) {
  NOT_BUILT();
}

std::string BlessingItemManager::GetItemInfo(const std::string& /*targetId*/, ItemPlace /*place*/,
                                             int /*kind*/) {
  NOT_BUILT();
}

// Has the same parameters and result type as GetItemInfo, so the compiler does not notice if one
// is called for the other.
std::string BlessingItemManager::GetItemPre(const std::string& /*targetId*/, ItemPlace /*place*/,
                                            int /*kind*/) {
  NOT_BUILT();
}

bool BlessingItemManager::snsReceived(const std::shared_ptr<ZVSnsEvent>& /*request*/) {
  NOT_BUILT();
}

BlessingItemManager::Items BlessingItemManager::GetBlessingDatas(const QELObject& /*object*/) {
  NOT_BUILT();
}

// Like the other Ex forms it takes plain ids and the side in place of a QELObject.
BlessingItemManager::Items BlessingItemManager::GetBlessingDatasEx(int /*objectId*/, int /*uid*/,
                                                                   bool /*isAttacker*/) {
  NOT_BUILT();
}

// kind and base are both int and adjacent, so their order at the call matters and is not checked
// by the compiler.
int BlessingItemManager::GetLevelVal(const Items& /*items*/, int /*kind*/, int /*base*/) {
  NOT_BUILT();
}

int BlessingItemManager::GetBattleBlessAtkPercent(const QELObject& /*object*/, int /*bonus*/) {
  NOT_BUILT();
}

int BlessingItemManager::GetBattleBlessHpPercent(const QELObject& /*object*/, int /*bonus*/) {
  NOT_BUILT();
}

// This Ex form has no uid, unlike AddBlessingAttackEx, so the object id and the side alone
// identify the subject.
int BlessingItemManager::GetBattleBlessAtkPercentEx(int /*objectId*/, bool /*isAttacker*/,
                                                    int /*bonus*/) {
  NOT_BUILT();
}

int BlessingItemManager::GetBattleBlessHpPercentEx(int /*objectId*/, bool /*isAttacker*/,
                                                   int /*bonus*/) {
  NOT_BUILT();
}
