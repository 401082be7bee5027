#include "heroes/data/HeroRecoverRangeAssets.h"

DESCRIBE(HeroRecoverConf) {}

DESCRIBE(HeroRecoverRangeAssets, DataAsset) {}
