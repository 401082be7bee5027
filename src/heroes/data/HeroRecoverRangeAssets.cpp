#include "heroes/data/HeroRecoverRangeAssets.h"

DESCRIBE(HeroRecoverConf) { FIELDS(lostHpPercent, hero_recovery_code); }

DESCRIBE(HeroRecoverRangeAssets, DataAsset) { FIELDS(lostHpPercent); }

Ref<HeroRecoverRangeAssets> HeroRecoverRangeAssets::Instance() { NOT_BUILT(); }
