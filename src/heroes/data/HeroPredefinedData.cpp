#include "heroes/data/HeroPredefinedData.h"

DESCRIBE(HeroBasePredefinedData) {}

DESCRIBE(HeroLevelRestriction) {}

DESCRIBE(HeroPredefinedData, DataAsset) {}

DESCRIBE(HeroUpgradePredefinedData) {}
