// The older part of the shop, by category; also the troops that barracks offer.
#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct BugleGiftConf;
struct ExchangeRateConf;
struct HeroGiftConf;
struct ItemGiftConf;
struct ShieldConf;
struct ShopItemBaseConf;
struct TreasureConf;
struct TreasurePerConf;
enum class ShopItemSk : int;

class ShopItemConfManager : public BaseConf<ShopItemConfManager> {
 public:
  static constexpr const char* CFG_KEY = "cnf_client_shopitems";

  Rows<ShopItemBaseConf> cnf_defenses, cnf_armies, cnf_resources, cnf_decorations;
  Rows<ShopItemBaseConf> cnf_avatars;  // the troops, in the order offered
  Rows<ShopItemBaseConf> cnf_magics;
  Rows<ExchangeRateConf> cnf_exchangerates;
  Rows<TreasureConf> cnf_treasures;
  Rows<TreasurePerConf> cnf_treasure_pers;
  Rows<ShieldConf> cnf_shields;
  Rows<BugleGiftConf> cnf_bugles;
  Rows<ItemGiftConf> cnf_gifts, cnf_attachments, cnf_vipitems;
  Rows<HeroGiftConf> cnf_heroes;

  using AConf::CheckLazyLoad;  // before the lists are read
  void ParseServerConf(const std::string& bts) override;

  std::vector<std::string> ProductIDs();  // of the packs of diamonds on sale

  DESCRIBED(ShopItemConfManager)
};

}  // namespace Conf
