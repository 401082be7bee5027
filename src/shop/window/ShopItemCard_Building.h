// A card with a building.
#pragma once

#include "shop/window/ShopItemCard.h"

enum QELObjectID : int;
class Image;
class Label;
class Node;
struct ShopItemDatabase_ItemBuilding;

namespace Conf {
struct NewShopItemConfig;
}  // namespace Conf

struct ShopItemCard_Building_DecorationLimitedConf {
  // The same 30 is the fallback in allowanceOf when the configuration can't be found.
  int letterTotalCount = 30;  // letters that a base may hold
  DESCRIBED(ShopItemCard_Building_DecorationLimitedConf)
};

class ShopItemCard_Building : public ShopItemCard {
 public:
  using DecorationLimitedConf = ShopItemCard_Building_DecorationLimitedConf;

  Ref<Node> m_TimeIcon;
  Ref<Label> m_BuiltCount;
  Ref<Node> m_BuildingIconRoot;
  // Just its local scale is used, as the size that the picture has to fit.
  Ref<Image> m_RootBounds;
  Ref<Component> m_BuildingIconEffects;

  using ShopItemCard::Init;
  // isAvailable is ignored; the town's limits decide.
  void Init(const std::shared_ptr<ShopItemDatabase_ItemBuilding>& item, bool isAvailable) override;
  void Init(const std::shared_ptr<Conf::NewShopItemConfig>& item) override;

 private:
  void ShowPicture(QELObjectID id);
  void ShowBuilding(QELObjectID id, int count, bool timed);

  // One in all axes means not measured yet; ShowPicture fills it from m_RootBounds.
  Vec3 mCachedSize = Vec3::one();
  DESCRIBED(ShopItemCard_Building)
};
