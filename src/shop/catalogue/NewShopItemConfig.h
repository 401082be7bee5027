// A row of the backend's own shop list: buildings, items, heroes, skins, souls.
#pragma once
#include "game/player/Resource.h"

#include "shop/catalogue/ItemBase.h"
#include "ui/dialogs/GemPromptBox.h"

class ShopItemCard;

namespace Conf {

struct NewShopItemConfig;

// Keeps a share of the row, so the row lives at least as long as the prompt's answer object. The
// prompt learns the price through payDiamondCount, so mOutgoCount has to be set before it asks;
// until then it reports 0.
struct NewShopItemConfig_CConfirmUseDiamond : GemPromptBox_IConfirmUseDiamond {
  std::shared_ptr<NewShopItemConfig> mData;
  int mOutgoCount = 0;

  void Confirm() override;
  int payDiamondCount() const override { return mOutgoCount; }
  DESCRIBED(NewShopItemConfig_CConfirmUseDiamond)
};

struct NewShopItemConfig : ShopItemDatabase_ItemBase {
  using CConfirmUseDiamond = NewShopItemConfig_CConfirmUseDiamond;

  std::string shop_code;
  Resource price_type = RESOURCE_Diamond;
  int enable = -1;
  int price = 0;
  std::string category;
  // The default 0 names no place: AddNewShopItemsToList then puts the row at the end of its list.
  int display_order = 0;  // from 1
  std::string title, background, icon, desc;
  std::string param_1;  // names the object that is sold
  std::string param_2, param_3, param_4, param_5, param_6, param_7, param_8, param_9;

  void ParseId() override;
  using ShopItemDatabase_ItemBase::CreateCard;
  Ref<ShopItemCard> CreateCard(ShopItemCard* card) override;
  bool OnPurchase() override;

  bool BuyBuilding();
  void BuyNewShopItem();
  void OnExchargeResReceived(const Value& argument);
  bool IsArtifact() const { return mArtifact; }
  void IsArtifact(bool artifact) { mArtifact = artifact; }
  // An exact match of the backend's text, so another spelling or case of the category does not
  // count.
  bool IsWing() const { return category == "Wings"; }
  bool IsHeroSoul() const { return category == "HeroSoul"; }
  int MaxWingNum() const;
  bool IsPetRequired() const;
  std::string PetRequiredDesc() const;

 protected:
  // Not read from the category, unlike the wing and soul tests; it stays false until it is set.
  bool mArtifact = false;
  DESCRIBED(NewShopItemConfig)
};

}  // namespace Conf
