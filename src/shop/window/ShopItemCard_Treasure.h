// A card with resources.
#pragma once

#include "shop/window/ShopItemCard.h"

class Image;
class Label;
class Node;
struct ShopItemDatabase_ItemTreasure;

namespace Conf {
struct AppStoreConfig;
struct QELItemConf;
}  // namespace Conf

class ShopItemCard_Treasure : public ShopItemCard {
 public:
  Ref<Image> m_Icon;
  Ref<Node> m_CooldownText;
  Ref<Image> m_IncomeResourceIcon;
  Ref<Label> m_IncomeResourceCount, m_IncomInfo;
  Ref<Node> gpRedPacket;

  using ShopItemCard::Init;
  // Overriding these two would hide the base class's other Init overloads, so the
  // using-declaration above brings them back into view.
  void Init(const std::shared_ptr<ShopItemDatabase_ItemTreasure>& item, bool isAvailable) override;
  void Init(const std::shared_ptr<Conf::AppStoreConfig>& item) override;
  void OnClick() override;
  void onFrame() override;

 private:
  // Starts at 0 for each new card, so state kept here does not carry over from one card to
  // another.
  float mLastUpdateTime = 0;
  std::shared_ptr<Conf::QELItemConf> mItemData;
  DESCRIBED(ShopItemCard_Treasure)
};
