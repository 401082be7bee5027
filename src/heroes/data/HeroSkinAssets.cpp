#include "heroes/data/HeroSkinAssets.h"

namespace QuvUI {

DESCRIBE(HeroSkinAssets, DataAsset) { FIELDS(skins, heroBones); }

Ref<HeroSkinAssets> HeroSkinAssets::Instance() { NOT_BUILT(); }

std::string HeroSkinAssets::TryEffectName(int /*heroId*/, const std::string& /*skinCode*/) const {
  NOT_BUILT();
}

void HeroSkinAssets::TryFixedHeroBone(Node* /*mount*/, int /*heroId*/) const { NOT_BUILT(); }

DESCRIBE(HeroSkinAssets::SkinEffect) { FIELDS(hero_id, item_code, effect_name); }

DESCRIBE(HeroSkinAssets::HeroBone) { FIELDS(hero_id, localPos, localRotate, localScale); }

}  // namespace QuvUI
