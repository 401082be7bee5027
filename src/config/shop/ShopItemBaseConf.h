// Rows of the older part of the shop, all of one table: the category decides which kind of row it
// is. A row is offered when it is enabled.
#pragma once

#include "config/core/Rows.h"
#include "game/objects/QELObjectID.h"
#include "game/player/Resource.h"

enum class PlatformConfig_SITE_ID : int;
enum class QELPurchaseType : int;

// Horns, by the numbers of UIMsgSelector::GlobalMsgType.
enum QELBugleID : int {
  GLID_Common = 1000,
  GLID_Empire = 1001,
  GLID_Colorful = 1002,
  GLID_Dynamic = 1003
};

enum class QELResType : int {
  None = 0,
  Bugle = 1,
  Trap = 2,
  Hero = 3,
  Building = 4,
  Decoration = 5
};

namespace Conf {

enum class ShopItemSk : int {
  None = 0,
  Defense = 1,
  Army = 2,
  Resource = 3,
  Decoration = 4,
  Avatar = 5,
  Magic = 6,
  ExchangeRate = 7,
  Treasure = 8,
  TreasurePer = 9,
  Shield = 10,
  BugleRef = 11,
  Bugle = 12,
  Gift = 13,
  Attachment = 14,
  VipItem = 15,
  Hero = 16
};

struct ShopItemBaseConf {
  int enable = 0;
  ShopItemSk category = ShopItemSk::None;
  QELObjectID m_Id = ID_None;

  virtual ~ShopItemBaseConf() = default;
  virtual void ConvertCustomData() {}  // reads text columns, once the row is filled
  DESCRIBED(ShopItemBaseConf)
};

// An amount of a resource for a price; diamonds cost real money.
struct TreasureConf : ShopItemBaseConf {
  std::string m_Out;  // the price
  Resource m_Resource = RESOURCE_Gold;
  std::string m_In;  // the amount
  int m_Favorable = 0;
  std::string m_Icon;
  float m_Org = 0, m_Now = 0;  // list price and present price
  int s_CD = 0;                // seconds between two purchases; below 0 it can be bought once
  std::string m_Desc;
  int m_Novel = 0;  // above 0 it counts as new
  std::string award_id;

  void ConvertCustomData() override;
  int InNum() const { return mInNum; }

 private:
  int mInNum = -1;
  DESCRIBED(TreasureConf)
};

// Fills the storage of a resource, or a share of it.
struct TreasurePerConf : ShopItemBaseConf {
  std::string m_Out, m_In;  // names of the resources that are paid and received
  float m_Per = 0;          // 1 fills the storage
  std::string m_Icon;

  void ConvertCustomData() override;
  Resource OutType() const { return mOutType; }
  Resource InType() const { return mInType; }

 private:
  Resource mOutType = RESOURCE_Food, mInType = RESOURCE_Food;
  DESCRIBED(TreasurePerConf)
};

struct ShieldConf : ShopItemBaseConf {
  int m_Remain = 0;  // in seconds
  std::string m_Icon;
  int sOut = 0;  // the price
  int m_Novel = 0;
  int off = 0;  // rebate that is shown
  DESCRIBED(ShieldConf)
};

struct ItemGiftConf : ShopItemBaseConf {
  std::string name;
  int price = 0;
  QELPurchaseType price_type{};
  std::string item_code;
  int num = 0;
  std::string m_Icon;
  int m_Novel = 0;
  int off = 0;
  DESCRIBED(ItemGiftConf)
};

struct HeroGiftConf : ShopItemBaseConf {
  QELPurchaseType price_type{};
  QELObjectID m_HeroID = HID_Athena;
  int price = 0;
  std::string m_Icon;
  int m_Novel = 0;
  int off = 0;
  DESCRIBED(HeroGiftConf)
};

// So many horns of a kind, as part of a pack.
struct BugleRefConf {
  std::string name;
  QELBugleID shopId = GLID_Common;
  QELResType m_ResType = QELResType::Bugle;
  int m_pack = 0;
  QELPurchaseType m_PurchaseType{};
  int price = 100;
  int m_number = 0;
  DESCRIBED(BugleRefConf)
};

struct BugleGiftConf : ShopItemBaseConf {
  std::string m_name;
  QELResType shopType = QELResType::Bugle;
  int shopPack = 0;
  QELPurchaseType shopPurchaseType{};
  int shopPrice = 100;
  Rows<BugleRefConf> shopBugleRefs;
  DESCRIBED(BugleGiftConf)
};

// What the currency of a site's store is worth.
struct ExchangeRateConf : ShopItemBaseConf {
  PlatformConfig_SITE_ID platform{};
  float rate = 0;
  DESCRIBED(ExchangeRateConf)
};

}  // namespace Conf
