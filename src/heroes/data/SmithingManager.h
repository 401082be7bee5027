// The data behind the smithing screen: which items can be smithed, by part of the equipment, and
// which one the player has chosen. It sends the requests, applies the replies and tells its
// observers.
#pragma once

#include "core/patterns/Singleton.h"

class ZVSnsEvent;
struct RequiredConfig;
namespace Inv {
struct Item;
}

namespace QuvData {

enum class SmithDataSk : int {  // what has happened; OnSmithingDataChanged gets with it:
  None = 0,
  GetServerSmithes = 1,
  LoadAllSmithes = 2,  // the list of items
  LoadParts = 3,       // the list of items
  SmithItem = 4,       // the reply, as the next one
  Upgrade = 5,
  Done = 6
};

struct ISmithAdapter {
  virtual ~ISmithAdapter() = default;
  virtual void OnSmithingDataChanged(SmithDataSk sk, const Value& args) = 0;
  DESCRIBED(ISmithAdapter)
};

class SmithingManager : public Gof::Singleton<SmithingManager> {
 public:
  using ItemPtr = std::shared_ptr<Inv::Item>;
  using ItemList = std::vector<ItemPtr>;

  void EnterSmithing();  // starts with the head
  void LoadPartItems();
  int SetPartIndex(int tab);  // gives the part
  int LastPart() const { return mLastSelPart; }
  const ItemList& AllSmithes() const { return mAllSmithItems; }
  const ItemList& PartSmithes() const { return mSelPartItems; }
  const ItemPtr& SelSmith() const { return mSelItem; }
  void SelSmith(const ItemPtr& item);
  ItemPtr LastSelectPart() const;  // the item chosen last in this part

  void SendSmithingItemEvent(const std::vector<std::shared_ptr<RequiredConfig>>& reqItems,
                             int smLv);
  void SendUpgradeSmithingItemEvent(int smLv);
  void RequestSmithingItemList();

  void AddSmithing(ISmithAdapter* observer);
  void RemoveSmithing(ISmithAdapter* observer);
  void ClearSmithings();

 private:
  void LoadAllSmithItems();
  void SetLastSelectedPart(const Inv::Item& item);
  static int ItemSmithComp(const Inv::Item& a, const Inv::Item& b);
  void Notify(SmithDataSk sk, const Value& args);
  void OnSmithingItemReceived(const std::shared_ptr<ZVSnsEvent>& evt);
  void OnUpgradeSmithingItemReceived(const std::shared_ptr<ZVSnsEvent>& evt);
  void OnSmithingItemListReceived(const std::shared_ptr<ZVSnsEvent>& evt);

  ItemList mAllSmithItems, mSelPartItems;
  ItemPtr mSelItem;
  int mLastSelPart = 5;                         // an EConfig::Parts: the head
  Dictionary<int, std::string> mSelectedGuids;  // by part
  std::vector<Delegate<void(SmithDataSk, const Value&)>> mObservers;
  DESCRIBED(SmithingManager)
};

}  // namespace QuvData
