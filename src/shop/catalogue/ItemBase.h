// What the shop sells. Each kind knows the card that shows it and what happens when the player taps
// it. The catalogue makes them; cards keep references.
#pragma once

enum Resource : int;
class Node;
class ScrollPanel;
class ShopItemCard;
class ZVSnsEvent;
enum QELObjectID : int;

struct ShopItemDatabase_ItemBase : std::enable_shared_from_this<ShopItemDatabase_ItemBase> {
  ShopItemDatabase_ItemBase() = default;
  explicit ShopItemDatabase_ItemBase(QELObjectID id) : mId(id) {}
  virtual ~ShopItemDatabase_ItemBase() = default;

  virtual void ParseId() {}
  virtual Ref<ShopItemCard> CreateCard(ShopItemCard* pfb, Node* parent, ScrollPanel* panel);
  virtual Ref<ShopItemCard> CreateCard(ShopItemCard* card) = 0;  // binds it to an existing one
  virtual bool OnPurchase() = 0;  // false: the card has nothing more to do

  QELObjectID Id() const { return mId; }
  bool MultiPurchase() const { return mMultiPurchase; }
  void MultiPurchase(bool multi) { mMultiPurchase = multi; }

 protected:
  template <class T>
  static std::shared_ptr<T> Shared(T* item) {
    return std::static_pointer_cast<T>(item->shared_from_this());
  }
  // Steps that several kinds share. They tell the player what is in the way.
  static void PlaceBuilding(QELObjectID id);
  static bool HasRoomInBag();
  static bool CanPay(Resource resource, int price);
  static void CloseShop();
  // The bag takes what the backend sells, and tells why it does not.
  static void Buy(const std::shared_ptr<ZVSnsEvent>& request, const Action& bought = {});

  QELObjectID mId = QELObjectID(-1);
  bool mMultiPurchase = false;  // the shop stays open after a purchase
  DESCRIBED(ShopItemDatabase_ItemBase)
};

// A building, which is put on the map.
struct ShopItemDatabase_ItemBuilding : ShopItemDatabase_ItemBase {
  using ShopItemDatabase_ItemBase::ShopItemDatabase_ItemBase;
  static std::shared_ptr<ShopItemDatabase_ItemBuilding> NewDecoration(QELObjectID id);

  using ShopItemDatabase_ItemBase::CreateCard;
  Ref<ShopItemCard> CreateCard(ShopItemCard* card) override;
  bool OnPurchase() override;
  bool IsDecoration() const { return m_IsDecoration; }
  void IsDecoration(bool is) { m_IsDecoration = is; }

 private:
  bool m_IsDecoration = false;
  DESCRIBED(ShopItemDatabase_ItemBuilding)
};
