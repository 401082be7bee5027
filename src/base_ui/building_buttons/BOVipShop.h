// Buttons that open shops, the smithy and the blessings.
#pragma once

#include "base_ui/building_buttons/BuildingOperate.h"

class Image;
class Label;
class QELBuilding;
class ShopUI;

class BOBuyHero : public BuildingOperate {
 public:
  void OnClick() override;
  std::string type() const override { return "OPERATE_BuyHero"; }
  DESCRIBED(BOBuyHero)
};

class BOVipShop : public BuildingOperate {
 public:
  void OnClick() override;
  std::string type() const override { return "OPERATE_VipShop"; }

 private:
  Ref<ShopUI> shopUI;
  DESCRIBED(BOVipShop)
};

class BOViewSmithy : public BuildingOperate {
 public:
  void OnClick() override;
  std::string type() const override { return "OPERATE_ViewSmithy"; }
  DESCRIBED(BOViewSmithy)
};

class BOBlessing : public BuildingOperate {
 public:
  Ref<Image> BgSprite;

  void Init(QELBuilding* building) override;
  void OnClick() override;
  std::string type() const override { return "OPERATE_BLESSING"; }
  DESCRIBED(BOBlessing)
};

namespace QuvUI {

// Two buttons: one buys runes for walls, one upgrades a wall's rune. eType tells which.
class BOWallRunes : public BuildingOperate {
 public:
  Ref<Label> txtInfo;

  void OnClick() override;
  std::string type() const override { return "OPERATE_NewMore"; }
  DESCRIBED(BOWallRunes)
};

}  // namespace QuvUI
