// An older list of what is sold, which comes with the program. The tables of the backend go before.
#pragma once
#include "game/player/Resource.h"

#include "config/shop/ShopItemBaseConf.h"
#include "engine/store/DataAsset.h"

enum QELBugleID : int;
enum QELObjectID : int;
enum class QELPurchaseType : int;

struct ShopItemPredefinedData_Novel {
  int number = 0;
  DESCRIBED(ShopItemPredefinedData_Novel)
};

// Common base of the shield, gift, attachment and hero records. A record that sets nothing has 100
// here, not 0.
struct ShopItemPredefinedData_PriceOff {
  int off = 100;

  // Lets a derived record be deleted through a pointer to this base.
  virtual ~ShopItemPredefinedData_PriceOff() = default;
  DESCRIBED(ShopItemPredefinedData_PriceOff)
};

// One rate for one site; the platform number is the key.
struct ShopItemPredefinedData_ExchangeRate {
  int platform = 0;  // site id
  float rate = 0;
  DESCRIBED(ShopItemPredefinedData_ExchangeRate)
};

// Held by shared pointer in the list below, so a lookup by id can hand out the record itself and
// the holder keeps it alive.
struct ShopItemPredefinedData_Treasure {
  QELObjectID m_Id = QELObjectID(0);
  std::string m_Out;
  // Gold by default, so a pack that names no resource is not among the product ids, which take
  // diamonds only.
  Resource m_Resource = RESOURCE_Gold;
  int m_In = 0;
  int m_Favorable = 0;
  std::string m_Icon;
  float m_Org = 0, m_Now = 0;
  int s_CD = 0;
  std::string m_Desc;
  std::vector<int> m_NextFavorables;
  ShopItemPredefinedData_Novel m_Novel;

  int m_CD() const { return s_CD; }
  DESCRIBED(ShopItemPredefinedData_Treasure)
};

// Has no fixed amounts as a pack does, only the two resources and a share.
struct ShopItemPredefinedData_TreasurePer {
  QELObjectID m_Id = QELObjectID(0);
  Resource m_Out = RESOURCE_Gold, m_In = RESOURCE_Gold;
  float m_Per = 0;
  std::string m_Icon;
  DESCRIBED(ShopItemPredefinedData_TreasurePer)
};

struct ShopItemPredefinedData_Shield : ShopItemPredefinedData_PriceOff {
  QELObjectID m_Id = QELObjectID(0);
  int m_Remain = 0;  // seconds
  std::string m_Icon;
  int sOut = 0;  // diamonds
  ShopItemPredefinedData_Novel m_Novel;

  // Has to run after sOut is set or changed. With an sOut of 50, m_Out gives 0 before the first
  // call and 50 after it.
  void refresh() { mOut = sOut; }
  int m_Out() const { return mOut; }

 private:
  // A working copy that is not described as a field, so it does not come with the stored data.
  int mOut = 0;
  DESCRIBED(ShopItemPredefinedData_Shield)
};

// m_name is worked out from m_id by refresh; change the id and call refresh, rather than editing
// the name.
struct ShopItemPredefinedData_BugleRef {
  std::string m_name;
  QELBugleID m_id = QELBugleID(0);
  QELResType m_ResType = QELResType::Bugle;
  int m_pack = 0;
  QELPurchaseType m_PurchaseType = QELPurchaseType(0);
  int m_price = 100;
  int m_number = 0;

  void refresh();
  DESCRIBED(ShopItemPredefinedData_BugleRef)
};

// Owns its entries by value, and refresh passes down to each of them, so one call on the gift
// brings all names up to date.
struct ShopItemPredefinedData_BugleGift {
  std::string m_name;
  QELObjectID shopId = QELObjectID(1100);
  QELResType shopType = QELResType::Bugle;
  int shopPack = 0;
  QELPurchaseType shopPurchaseType = QELPurchaseType(0);
  int shopPrice = 100;
  std::vector<ShopItemPredefinedData_BugleRef> shopBugleRefs;

  void refresh();
  DESCRIBED(ShopItemPredefinedData_BugleGift)
};

// Used for both the ordinary gifts and the VIP items, which are kept apart only by the list they
// are in.
struct ShopItemPredefinedData_ItemGift : ShopItemPredefinedData_PriceOff {
  std::string name;
  QELObjectID m_Id = QELObjectID(1200);
  int price = 0;
  QELPurchaseType price_type = QELPurchaseType(0);
  std::string item_code;
  int num = 0;
  std::string m_Icon;
  ShopItemPredefinedData_Novel m_Novel;
  DESCRIBED(ShopItemPredefinedData_ItemGift)
};

// The same fields as a gift, but a type of its own with another default id, so the two cannot be
// mixed up in a list.
struct ShopItemPredefinedData_ItemAttachment : ShopItemPredefinedData_PriceOff {
  std::string name;
  QELObjectID m_Id = QELObjectID(1301);
  int price = 0;
  QELPurchaseType price_type = QELPurchaseType(0);
  std::string item_code;
  int num = 0;
  std::string m_Icon;
  ShopItemPredefinedData_Novel m_Novel;
  DESCRIBED(ShopItemPredefinedData_ItemAttachment)
};

// Carries two ids: m_Id is the entry in the shop and m_HeroID the hero that it sells. Searches for
// an offer go by the first.
struct ShopItemPredefinedData_HeroGift : ShopItemPredefinedData_PriceOff {
  QELObjectID m_Id = QELObjectID(1600);
  QELPurchaseType price_type = QELPurchaseType(0);
  QELObjectID m_HeroID = QELObjectID(602);
  int price = 0;
  std::string m_Icon;
  ShopItemPredefinedData_Novel m_Novel;
  DESCRIBED(ShopItemPredefinedData_HeroGift)
};

struct ShopItemPredefinedData : DataAsset {
  using Novel = ShopItemPredefinedData_Novel;
  using PriceOff = ShopItemPredefinedData_PriceOff;
  using ExchangeRate = ShopItemPredefinedData_ExchangeRate;
  using Treasure = ShopItemPredefinedData_Treasure;
  using TreasurePer = ShopItemPredefinedData_TreasurePer;
  using Shield = ShopItemPredefinedData_Shield;
  using BugleRef = ShopItemPredefinedData_BugleRef;
  using BugleGift = ShopItemPredefinedData_BugleGift;
  using ItemGift = ShopItemPredefinedData_ItemGift;
  using ItemAttachment = ShopItemPredefinedData_ItemAttachment;
  using HeroGift = ShopItemPredefinedData_HeroGift;

  // Plain ids without price or icon; whatever else is shown for them has to come from elsewhere.
  std::vector<QELObjectID> m_Defenses, m_Army, m_Resources, m_Decorations;
  std::vector<ExchangeRate> m_ExchangeRate;
  // The only list here of shared records; the others hold plain values, and pointers into those
  // end when their list grows.
  std::vector<std::shared_ptr<Treasure>> m_Treasure;
  std::vector<TreasurePer> m_TreasurePer;
  std::vector<Shield> m_Shield;
  std::vector<QELObjectID> m_Avatars, m_Magics;
  std::vector<BugleRef> m_BugleRefs;
  std::vector<BugleGift> m_Bugles;
  std::vector<ItemGift> m_Gifts;
  std::vector<ItemAttachment> m_attachments;
  std::vector<ItemGift> m_vipItems;
  std::vector<HeroGift> m_Heros;

  std::vector<std::string> ProductIDs() const;  // of diamonds, for money
  DESCRIBED(ShopItemPredefinedData)
};
