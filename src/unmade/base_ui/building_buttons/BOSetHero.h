// The button that shows a building's further choices beside a hero's picture.
#pragma once

#include "base_ui/building_buttons/BuildingOperate.h"

class Image;

class BOSetHero : public BuildingOperate {
 public:
  Ref<Image> BgSprite;

  void OnClick() override;
  std::string type() const override { return "OPERATE_SetHero"; }
  DESCRIBED(BOSetHero)
};
