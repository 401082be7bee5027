// A card with an item, a shield, a hero, or whatever has only a picture.
#pragma once

#include "shop/window/ShopItemCard.h"

enum QELObjectID : int;
class Image;
class Label;
class Node;
class UIItemRef;
struct ShopItemDatabase_HeroShopGift;
struct ShopItemDatabase_ItemShield;
struct ShopItemDatabase_ItemShopAttachment;
struct ShopItemDatabase_ItemShopGift;
struct ShopItemDatabase_ItemTreasure;

namespace Conf {
struct ExchangeGiftConf;
struct NewShopItemConfig;
struct QELItemConf;
struct VipShopItemConf;
}  // namespace Conf

class ShopItemCard_Other : public ShopItemCard {
 public:
  Ref<Image> m_Back, m_Icon;
  // Shown for goods with a waiting time, together with m_TimeLabel.
  Ref<Node> m_CooldownText;
  Ref<Image> m_IncomeResourceIcon;
  Ref<Label> m_IncomeResourceCount, m_PriceOff;
  Ref<Image> m_RootBounds;
  // Owned and maximum or required number for wings, defense items and wall runes; empty for other
  // goods.
  Ref<Label> m_BuiltCount;

  using ShopItemCard::Init;
  void Init(const std::shared_ptr<ShopItemDatabase_ItemTreasure>& item, bool isAvailable) override;
  void Init(const std::shared_ptr<ShopItemDatabase_ItemShield>& item, bool isAvailable) override;
  void Init(const std::shared_ptr<ShopItemDatabase_ItemShopGift>& item, bool isAvailable) override;
  // Forwards to the overload for gifts.
  void Init(const std::shared_ptr<ShopItemDatabase_ItemShopAttachment>& item,
            bool isAvailable) override;
  void Init(const std::shared_ptr<ShopItemDatabase_HeroShopGift>& item, bool isAvailable) override;
  void Init(const std::shared_ptr<Conf::NewShopItemConfig>& item) override;
  void Init(const std::shared_ptr<Conf::VipShopItemConf>& item) override;
  void Init(const std::shared_ptr<Conf::ExchangeGiftConf>& item) override;
  // Expects an Init to have set mData, and rebuilds the whole card for shields instead of just
  // recolouring the price.
  void ReInitResource() override;
  void onFrame() override;

 private:
  // Comes first in an Init, because it resets parts that the later steps switch on.
  void ShowPlain(const std::string& icon);
  void ShowTexts(QELObjectID id);
  void ShowSale(const Conf::NewShopItemConfig& item);
  void ShowWallRunes(const Conf::NewShopItemConfig& item);
  void ShowHeroSoul(const std::string& itemCode);
  void InitPriceOff(QELObjectID id);
  // Some goods are sold up to a number.
  bool CheckWingLimit(const Conf::NewShopItemConfig& item);
  // Ignores other categories and disables the card itself, whereas CheckWingLimit leaves that to
  // its caller.
  void CheckDefenseItemLimit(const Conf::NewShopItemConfig& item);

  // Empty until the first hero soul is shown, then kept for reuse.
  Ref<UIItemRef> mHeroSoulCard;
  Vec3 mCachedSize = Vec3::one();
  // Time of the last countdown text; 0 asks for one at once.
  float mLastUpdateTime = 0;
  // Null when there is no record, and ShowCooldown then does nothing.
  std::shared_ptr<Conf::QELItemConf> mItemData;  // when the player bought it last
  DESCRIBED(ShopItemCard_Other)
};
