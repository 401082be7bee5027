// A card of the shop. Each kind of card can show some kinds of goods; a tap buys.
#pragma once

#include "engine/object/Component.h"

class Image;
class Label;
enum Resource : int;
struct ShopItemDatabase_HeroShopGift;
struct ShopItemDatabase_ItemBase;
struct ShopItemDatabase_ItemBuilding;
struct ShopItemDatabase_ItemShield;
struct ShopItemDatabase_ItemShopAttachment;
struct ShopItemDatabase_ItemShopGift;
struct ShopItemDatabase_ItemTreasure;

namespace Conf {
struct AppStoreConfig;
struct ExchangeGiftConf;
struct NewShopItemConfig;
struct QELItemConf;
struct VipShopItemConf;
}  // namespace Conf

namespace EWarEvent {
struct Data;
}  // namespace EWarEvent

class ShopItemCard : public Component {
 public:
  static constexpr Color sNormalResourceColor{1, 1, 1, 1};
  static constexpr Color sUnavailableResourceColor{1, 0, 0, 1};

  Ref<Label> m_ItemName, m_TimeLabel, m_OutgoResourceCount;
  Ref<Image> m_OutgoResourceIcon;
  Ref<Node> m_BtnInfo;
  Ref<Label> m_Intro;

  virtual void Init(const std::shared_ptr<ShopItemDatabase_ItemTreasure>& /*item*/, bool) {}
  virtual void Init(const std::shared_ptr<ShopItemDatabase_ItemBuilding>& /*item*/, bool) {}
  virtual void Init(const std::shared_ptr<ShopItemDatabase_ItemShield>& /*item*/, bool) {}
  virtual void Init(const std::shared_ptr<ShopItemDatabase_ItemShopGift>& /*item*/, bool) {}
  virtual void Init(const std::shared_ptr<ShopItemDatabase_ItemShopAttachment>& /*item*/, bool) {}
  virtual void Init(const std::shared_ptr<ShopItemDatabase_HeroShopGift>& /*item*/, bool) {}
  virtual void Init(const std::shared_ptr<Conf::AppStoreConfig>& /*item*/) {}
  virtual void Init(const std::shared_ptr<Conf::NewShopItemConfig>& /*item*/) {}
  virtual void Init(const std::shared_ptr<Conf::VipShopItemConf>& /*item*/) {}
  virtual void Init(const std::shared_ptr<Conf::ExchangeGiftConf>& /*item*/) {}
  virtual void ReInitResource() {}
  virtual void OnClick();

  bool IsFree() const { return mIsFree; }
  void IsFree(bool free);
  void Enable();
  void Disable();
  void CheckResource(Resource resource, int count);
  void OnInfoClick();
  int GetItemId() const;
  void OnInited(const std::shared_ptr<ShopItemDatabase_ItemBase>& item);  // scripts may add to it
  const std::shared_ptr<ShopItemDatabase_ItemBase>& Data() const { return mData; }

 protected:
  static int CooldownLeft(const Conf::QELItemConf& bought);  // seconds; below 0 once it is over
  void ShowPrice(Resource resource, int price);              // red when it is too much
  // Packs can be sold once, or again after a while; without income they are not shown.
  struct TreasureState {
    bool available = false, waits = false;
    std::shared_ptr<Conf::QELItemConf> bought;  // when the player did last
  };
  TreasureState CheckTreasure(const ShopItemDatabase_ItemTreasure& item, bool isAvailable,
                              Node* cooldownText);
  void ShowTreasure(const ShopItemDatabase_ItemTreasure& item, Image* incomeIcon,
                    Label* incomeCount);
  // Once a minute, from each frame.
  void ShowCooldown(const Conf::QELItemConf* bought, float& lastUpdate);
  void TellWhyNot();
  void _Init(const std::shared_ptr<ShopItemDatabase_ItemBase>& item, bool isAvailable);

  bool mIsFree = false;
  bool mEnabled = true;
  std::shared_ptr<ShopItemDatabase_ItemBase> mData;
  DESCRIBED(ShopItemCard)
};
