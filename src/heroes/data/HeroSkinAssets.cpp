/*
 * Loads the table of wing exceptions from its bundle and answers two questions from it: which
 * effect a skin shows on a given hero, and where that hero's mount sits. Both lookups scan short
 * lists by hero id and change nothing when no row fits.
 */
#include "heroes/data/HeroSkinAssets.h"

#include "engine/object/Node.h"
#include "engine/store/Bundle.h"
#include "scripting/AssetbundleManager.h"

namespace QuvUI {

DESCRIBE(HeroSkinAssets, DataAsset) { FIELDS(skins, heroBones); }

Ref<HeroSkinAssets> HeroSkinAssets::Instance() {
  static Static<Ref<HeroSkinAssets>> loaded;
  // Only a successful load is kept, so a call made before the bundle is there returns null and the
  // next call tries again.
  if (*loaded) return *loaded;
  const auto bundle =
      ZVTools::AssetbundleManager::Instance()->LoadAssetBundleImmediate("heroes/wings");
  if (bundle) *loaded = bundle->load<HeroSkinAssets>(cResName);
  return *loaded;
}

std::string HeroSkinAssets::TryEffectName(int heroId, const std::string& skinCode) const {
  const auto entry = std::ranges::find_if(skins, [&](const SkinEffect& one) {
    return one.hero_id == heroId && one.item_code == skinCode;
  });
  return entry == skins.end() ? "" : entry->effect_name;
}

void HeroSkinAssets::TryFixedHeroBone(Node* mount, int heroId) const {
  if (!mount) return;
  // The loop has no break, so with two rows for one hero the later one stays.
  for (const HeroBone& bone : heroBones) {
    if (bone.hero_id != heroId) continue;
    mount->localPosition(bone.localPos);
    mount->localAngles(bone.localRotate);
    mount->localScale(bone.localScale);
  }
}

DESCRIBE(HeroSkinAssets::SkinEffect) { FIELDS(hero_id, item_code, effect_name); }

DESCRIBE(HeroSkinAssets::HeroBone) { FIELDS(hero_id, localPos, localRotate, localScale); }

}  // namespace QuvUI
