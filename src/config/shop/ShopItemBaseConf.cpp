/*
 * Describes the kinds of rows in the older shop, so that they can be filled by column name; most
 * add their own columns to those of ShopItemBaseConf. Treasures also have text that needs a second
 * step: ConvertCustomData turns it into a number or into resources, and ShopItemConfManager calls
 * it once the lists are read. Before that, InNum, OutType and InType give only their defaults.
 */
#include "config/shop/ShopItemBaseConf.h"

DESCRIBE_ENUM(QELBugleID) { MEMBERS(GLID_Common, GLID_Empire, GLID_Colorful, GLID_Dynamic); }

DESCRIBE_ENUM(QELResType) { MEMBERS(None, Bugle, Trap, Hero, Building, Decoration); }

namespace Conf {

DESCRIBE_ENUM(ShopItemSk) {
  MEMBERS(None, Defense, Army, Resource, Decoration, Avatar, Magic, ExchangeRate, Treasure,
          TreasurePer, Shield, BugleRef, Bugle, Gift, Attachment, VipItem, Hero);
}

DESCRIBE(ShopItemBaseConf) { FIELDS(enable, category, m_Id); }

DESCRIBE(TreasureConf, ShopItemBaseConf) {
  FIELDS(m_Out, m_Resource, m_In, m_Favorable, m_Icon, m_Org, m_Now, s_CD, m_Desc, m_Novel,
         award_id);
}

void TreasureConf::ConvertCustomData() {
  // The text "500" gives 500. Other text is only logged, and the row stays in its list.
  if (!text::parse(m_In, mInNum))
    Log::warning("The treasure {} gives \"{}\", which is no number", int{m_Id}, m_In);
}

DESCRIBE(TreasurePerConf, ShopItemBaseConf) { FIELDS(m_Out, m_In, m_Per, m_Icon); }

void TreasurePerConf::ConvertCustomData() {
  // The resource is written only when the name is known, so an unknown one leaves RESOURCE_Food in
  // place. Both names are tried, whatever becomes of the first.
  const auto read = [this](const std::string& name, Resource& resource) {
    int number = 0;
    if (enumOf<Resource>().parse(name, number)) {
      resource = static_cast<Resource>(number);
    } else {
      Log::warning("The treasure {} names the resource \"{}\", which there is not", int{m_Id},
                   name);
    }
  };
  read(m_Out, mOutType);
  read(m_In, mInType);
}

DESCRIBE(ShieldConf, ShopItemBaseConf) { FIELDS(m_Remain, m_Icon, sOut, m_Novel, off); }

DESCRIBE(ItemGiftConf, ShopItemBaseConf) {
  FIELDS(name, price, price_type, item_code, num, m_Icon, m_Novel, off);
}

DESCRIBE(HeroGiftConf, ShopItemBaseConf) {
  FIELDS(price_type, m_HeroID, price, m_Icon, m_Novel, off);
}

// Not derived from ShopItemBaseConf, as it is a part of a pack and has no enable or category of
// its own.
DESCRIBE(BugleRefConf) { FIELDS(name, shopId, m_ResType, m_pack, m_PurchaseType, price, m_number); }

DESCRIBE(BugleGiftConf, ShopItemBaseConf) {
  FIELDS(m_name, shopType, shopPack, shopPurchaseType, shopPrice, shopBugleRefs);
}

DESCRIBE(ExchangeRateConf, ShopItemBaseConf) { FIELDS(platform, rate); }

}  // namespace Conf
