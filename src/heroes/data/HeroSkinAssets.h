// Exceptions for wings: heroes on whom a skin shows another effect, or who carry their wings
// elsewhere. Comes with the bundle of the wings.
#pragma once

#include "engine/store/DataAsset.h"

class Node;

namespace QuvUI {

struct HeroSkinAssets : DataAsset {
  struct SkinEffect {
    int hero_id = 0;
    std::string item_code;
    std::string effect_name;
    DESCRIBED(SkinEffect)
  };
  struct HeroBone {
    int hero_id = 0;
    Vec3 localPos;
    Vec3 localRotate;  // in degrees
    Vec3 localScale = Vec3::one();
    DESCRIBED(HeroBone)
  };

  static constexpr const char* cResName = "HeroSkinAssets";

  std::vector<SkinEffect> skins;
  std::vector<HeroBone> heroBones;

  static Ref<HeroSkinAssets> Instance();  // none without the bundle
  std::string TryEffectName(int heroId, const std::string& skinCode) const;  // empty: its own
  void TryFixedHeroBone(Node* mount, int heroId) const;
  DESCRIBED(HeroSkinAssets)
};

}  // namespace QuvUI
