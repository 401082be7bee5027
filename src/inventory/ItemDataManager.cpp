/*
 * Sets out the calls through which other code meets the bag. Single items travel as shared
 * pointers, lists as Items, configs are asked for by item code, and views come back as Refs.
 * Several calls take neighbouring arguments of the same type, so their order has to be checked by
 * hand at each call.
 */
#include "inventory/ItemDataManager.h"

DESCRIBE(ItemDataManager, Component) {}

ItemDataManager* ItemDataManager::Instance() { NOT_BUILT(); }

bool ItemDataManager::IsCreated() { NOT_BUILT(); }

void ItemDataManager::onStart() { NOT_BUILT(); }

void ItemDataManager::onDestroy() { NOT_BUILT(); }

void ItemDataManager::OnLoginItemDataReceived(const std::shared_ptr<JsonMap>& /*dt*/) {
  NOT_BUILT();
}

// Returns nothing, so completeCall, which takes an int, is the caller's way to hear of the end.
void ItemDataManager::getItemsFromServerByUID(const std::string& /*uid*/,
                                              const Delegate<void(int)>& /*completeCall*/) {
  NOT_BUILT();
}

void ItemDataManager::buyBagCapacity() { NOT_BUILT(); }

void ItemDataManager::saveData() { NOT_BUILT(); }

bool ItemDataManager::snsReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

void ItemDataManager::setRecvItem(const std::shared_ptr<Inv::Item>& /*newIt*/) { NOT_BUILT(); }

void ItemDataManager::SyncItems(const Items& /*items*/) { NOT_BUILT(); }

// Takes a plain reference, so unlike setRecvItem it gets no share in the ownership of the item.
bool ItemDataManager::changedItemFromNew(const Inv::Item& /*newIt*/) { NOT_BUILT(); }

void ItemDataManager::removeItemWithCheck(const std::shared_ptr<Inv::Item>& /*itRef*/) {
  NOT_BUILT();
}

void ItemDataManager::RemovedUsedItems(const Items& /*usedItems*/) { NOT_BUILT(); }

void ItemDataManager::AddGainItems(const Items& /*gainItems*/) { NOT_BUILT(); }

void ItemDataManager::usedItem(const std::shared_ptr<InvUseItemEvent>& /*uEvt*/) { NOT_BUILT(); }

void ItemDataManager::removeItem(const std::shared_ptr<Inv::Item>& /*itRef*/) { NOT_BUILT(); }

void ItemDataManager::NotifyChanged(const std::shared_ptr<Inv::Item>& /*itRef*/) { NOT_BUILT(); }

void ItemDataManager::AddHero(const std::shared_ptr<HeroData>& /*hero*/) { NOT_BUILT(); }

std::shared_ptr<Inv::Item> ItemDataManager::addItemToBag(
    const std::shared_ptr<ItemConfig>& /*itCf*/) {
  NOT_BUILT();
}

void ItemDataManager::ReadBuyNewShopItemData(
    const Conf::NewshopBuyItem_ServerNewShopData& /*data*/) {
  NOT_BUILT();
}

std::shared_ptr<Inv::Item> ItemDataManager::getItemByGuid(const std::string& /*item_guid*/,
                                                          const BagItemData* /*searchData*/) const {
  NOT_BUILT();
}

std::shared_ptr<ItemConfig> ItemDataManager::getItemConfigByCode(
    const std::string& /*item_code*/) const {
  NOT_BUILT();
}

int ItemDataManager::GetItemNumber(const std::string& /*item_code*/) const { NOT_BUILT(); }

std::shared_ptr<Inv::Item> ItemDataManager::GetFirstItemByCode(
    const std::string& /*item_code*/) const {
  NOT_BUILT();
}

// The guid comes before the code and the place before the level. Each pair has one type, so the
// compiler accepts swapped arguments.
ItemDataManager::Items ItemDataManager::getSameItemsByCode(const std::string& /*item_guid*/,
                                                           const std::string& /*item_code*/,
                                                           int /*place*/, int /*level*/) const {
  NOT_BUILT();
}

// Has the same parameter list as getSameItemsByCode, so one can be put in place of the other
// without an error from the compiler.
ItemDataManager::Items ItemDataManager::GetSameItemsLevelByCode(const std::string& /*item_guid*/,
                                                                const std::string& /*item_code*/,
                                                                int /*place*/,
                                                                int /*level*/) const {
  NOT_BUILT();
}

int ItemDataManager::getLeftNumber(const Items& /*lst*/) const { NOT_BUILT(); }

// Takes an item code where the overload above takes a list that the caller has already gathered.
int ItemDataManager::getLeftNumber(const std::string& /*itemCode*/) const { NOT_BUILT(); }

// Returns a pointer to a list, while getSameItemsByCode returns the list itself, so the type
// allows for a null pointer as well as an empty list.
std::shared_ptr<ItemDataManager::Items> ItemDataManager::GetCustomCoins(int /*cTp*/) const {
  NOT_BUILT();
}

std::shared_ptr<ItemDataManager::Items> ItemDataManager::MovedItems() const { NOT_BUILT(); }

int ItemDataManager::getEmptyCell() const { NOT_BUILT(); }

bool ItemDataManager::isOccupied(int /*pos*/) const { NOT_BUILT(); }

int ItemDataManager::EmptyCellNumber() const { NOT_BUILT(); }

int ItemDataManager::CountDown() const { NOT_BUILT(); }

int ItemDataManager::UnixStamp(std::int64_t /*seconds*/) { NOT_BUILT(); }

std::shared_ptr<Inv::Item> ItemDataManager::newItemInstance(
    const std::shared_ptr<ItemConfig>& /*itCf*/, int /*position*/) {
  NOT_BUILT();
}

std::shared_ptr<Inv::Item> ItemDataManager::newDefaultItem(
    const std::shared_ptr<ItemConfig>& /*itCf*/, int /*level*/) {
  NOT_BUILT();
}

// Takes the code of an item where the overload above takes its config; the level comes second in
// both.
std::shared_ptr<Inv::Item> ItemDataManager::newDefaultItem(const std::string& /*prop_code*/,
                                                           int /*level*/) {
  NOT_BUILT();
}

Ref<Node> ItemDataManager::IconTemplate(const std::shared_ptr<Inv::Item>& /*item*/) const {
  NOT_BUILT();
}

Ref<UIItemRef> ItemDataManager::createTemporaryUIItemRef(
    const std::shared_ptr<Inv::Item>& /*itRef*/, Node* /*rootGo*/, Node* /*dragGo*/) {
  NOT_BUILT();
}

// Differs from the overload above only in its first argument, an item code in place of an item.
Ref<UIItemRef> ItemDataManager::createTemporaryUIItemRef(const std::string& /*item_code*/,
                                                         Node* /*rootGo*/, Node* /*dragGo*/) {
  NOT_BUILT();
}

// Here the nodes come before the item, while createTemporaryUIItemRef takes the item first. The
// two nodes and pfbUi are all Node pointers, so the compiler does not notice when they are mixed
// up.
Ref<UIItemRef> ItemDataManager::CreateUIItemRefEx(Node* /*rootGo*/, Node* /*dragGo*/,
                                                  const std::shared_ptr<Inv::Item>& /*itRef*/,
                                                  Node* /*pfbUi*/) {
  NOT_BUILT();
}

// Keeps the argument order of CreateUIItemRefEx but has no pfbUi.
Ref<UIItemRef> ItemDataManager::createUIItemRef(Node* /*rootGo*/, Node* /*dragGo*/,
                                                const std::shared_ptr<Inv::Item>& /*itRef*/) {
  NOT_BUILT();
}

std::vector<Ref<UICell>> ItemDataManager::getSortUICells(Node* /*rootGo*/, bool /*sorted*/) const {
  NOT_BUILT();
}

std::shared_ptr<Inv::Item> ItemDataManager::deserializeCustomItem(const JsonValue& /*srcDt*/) {
  NOT_BUILT();
}

ItemDataManager::Items ItemDataManager::deserializeItems(const JsonValue& /*sObj*/) { NOT_BUILT(); }

// Returns a reference and not a copy. A caller that changes the bag while it goes through the
// items should work on a copy of the list.
const ItemDataManager::Items& ItemDataManager::AllItems() const { NOT_BUILT(); }

int ItemDataManager::PlaceOf(const Inv::Item& /*item*/) { NOT_BUILT(); }

DESCRIBE_ENUM(ItemDataManager::cItemEvtName) { MEMBERS(None, Refresh); }
