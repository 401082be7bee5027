/*
 * Describes the recovery limits, both as game constants and as an asset, and loads that asset by
 * name.
 */
#include "heroes/data/HeroRecoverRangeAssets.h"

#include "engine/store/Resources.h"

DESCRIBE(HeroRecoverConf) { FIELDS(lostHpPercent, hero_recovery_code); }

DESCRIBE(HeroRecoverRangeAssets, DataAsset) { FIELDS(lostHpPercent); }

Ref<HeroRecoverRangeAssets> HeroRecoverRangeAssets::Instance() {
  return Resources::load<HeroRecoverRangeAssets>("HeroRecoverRangeAssets");
}
