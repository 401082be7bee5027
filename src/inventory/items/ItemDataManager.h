// The player's bag: it loads it, merges into it what replies report, and finds things in it. It
// also makes the icons that windows show for items.
#pragma once

#include "core/json/JsonValue.h"
#include "engine/object/Component.h"

class InvUseItemEvent;
class UICell;
class UIItemRef;
class ZVSnsEvent;
struct BagItemData;
struct HeroData;
struct ItemConfig;

namespace Conf {
struct NewshopBuyItem_ServerNewShopData;
}  // namespace Conf

namespace Inv {
struct Item;
}  // namespace Inv

class ItemDataManager : public Component {
 public:
  enum class cItemEvtName : int { None = 0, Refresh = 1 };  // told on the local event bus
  using Items = std::vector<std::shared_ptr<Inv::Item>>;

  Action onEquipmentChanged;  // set by a hero screen, called by bag screens
  Delegate<void(const std::shared_ptr<InvUseItemEvent>&)> onItemUsed;
  Delegate<void(int)> onLoadItemComplete;
  Event<const std::shared_ptr<Inv::Item>&> onItemChanged;

  static Ref<ItemDataManager> Instance();
  static bool IsCreated();
  void onWake() override;
  void onDestroy() override;

  // Loading.
  void OnLoginItemDataReceived(const std::shared_ptr<JsonMap>& dt);
  void getItemsFromServerByUID(const std::string& uid, const Delegate<void(int)>& completeCall);
  void buyBagCapacity();
  void saveData();
  void OnItemsLoaded(int code, const std::shared_ptr<JsonMap>& reply);  // the bag itself
  bool snsReceived(const std::shared_ptr<ZVSnsEvent>& evt);  // whoever bought or used something

  // Merging.
  void setRecvItem(const std::shared_ptr<Inv::Item>& newIt);
  void SyncItems(const Items& items);
  bool changedItemFromNew(const Inv::Item& newIt);
  void removeItemWithCheck(const std::shared_ptr<Inv::Item>& itRef);
  void RemovedUsedItems(const Items& usedItems);
  void AddGainItems(const Items& gainItems);
  void usedItem(const std::shared_ptr<InvUseItemEvent>& uEvt);
  void removeItem(const std::shared_ptr<Inv::Item>& itRef);
  void NotifyChanged(const std::shared_ptr<Inv::Item>& itRef);
  void AddHero(const std::shared_ptr<HeroData>& hero);
  std::shared_ptr<Inv::Item> addItemToBag(const std::shared_ptr<ItemConfig>& itCf);
  void ReadBuyNewShopItemData(const Conf::NewshopBuyItem_ServerNewShopData& data);

  // Looking up.
  const std::shared_ptr<BagItemData>& SelfData() const { return mSelfData; }
  std::shared_ptr<Inv::Item> getItemByGuid(const std::string& item_guid,
                                           const BagItemData* searchData = nullptr) const;
  std::shared_ptr<ItemConfig> getItemConfigByCode(const std::string& item_code) const;
  int GetItemNumber(const std::string& item_code) const;
  std::shared_ptr<Inv::Item> GetFirstItemByCode(const std::string& item_code) const;
  // At the lowest level held from the given one up.
  Items getSameItemsByCode(const std::string& item_guid, const std::string& item_code, int place,
                           int level) const;
  Items GetSameItemsLevelByCode(const std::string& item_guid, const std::string& item_code,
                                int place, int level) const;
  int getLeftNumber(const Items& lst) const;
  int getLeftNumber(const std::string& itemCode) const;
  template <class T>
  std::vector<std::shared_ptr<T>> getCategories(int place) const {
    std::vector<std::shared_ptr<T>> found;
    for (const auto& item : AllItems())
      if (auto kind = std::dynamic_pointer_cast<T>(item); kind && PlaceOf(*item) == place)
        found.push_back(std::move(kind));
    return found;
  }
  template <class T>
  Items getExclusionCategories(int place) const {
    Items found;
    for (const auto& item : AllItems())
      if (!std::dynamic_pointer_cast<T>(item) && PlaceOf(*item) == place) found.push_back(item);
    return found;
  }
  std::shared_ptr<Items> GetCustomCoins(int cTp) const;
  std::shared_ptr<Items> MovedItems() const;
  int getEmptyCell() const;  // -1 when all are taken
  bool isOccupied(int pos) const;
  bool IsFull() const { return getEmptyCell() < 0; }
  int EmptyCellNumber() const;
  int CountDown() const;  // seconds until things can be taken apart again
  static int UnixStamp(std::int64_t seconds);

  // Items that the client makes itself.
  std::shared_ptr<Inv::Item> newItemInstance(const std::shared_ptr<ItemConfig>& itCf, int position);
  std::shared_ptr<Inv::Item> newDefaultItem(const std::shared_ptr<ItemConfig>& itCf, int level);
  std::shared_ptr<Inv::Item> newDefaultItem(const std::string& prop_code, int level);

  // Icons and cells. Without dragGo an icon cannot be dragged.
  Ref<Node> IconTemplate(const std::shared_ptr<Inv::Item>& item) const;
  Ref<UIItemRef> createTemporaryUIItemRef(const std::shared_ptr<Inv::Item>& itRef, Node* rootGo,
                                          Node* dragGo);
  Ref<UIItemRef> createTemporaryUIItemRef(const std::string& item_code, Node* rootGo, Node* dragGo);
  Ref<UIItemRef> CreateUIItemRefEx(Node* rootGo, Node* dragGo,
                                   const std::shared_ptr<Inv::Item>& itRef, Node* pfbUi);
  Ref<UIItemRef> createUIItemRef(Node* rootGo, Node* dragGo,
                                 const std::shared_ptr<Inv::Item>& itRef);
  std::vector<Ref<UICell>> getSortUICells(Node* rootGo, bool sorted) const;

  // Reading the items of replies: each becomes the class that its row names. None without a row.
  static std::shared_ptr<Inv::Item> deserializeCustomItem(const JsonValue& srcDt);
  static Items deserializeItems(const JsonValue& sObj);

 private:
  const Items& AllItems() const;  // none without a bag
  static int PlaceOf(const Inv::Item& item);

  std::shared_ptr<BagItemData> mSelfData;
  DESCRIBED(ItemDataManager)
};
