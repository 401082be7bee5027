#include "heroes/data/ZVHeroDataEvent.h"

namespace QuvData {

DESCRIBE(ServerHeroSoulData, BaseServerData) {}

DESCRIBE(ZVHeroDataEvent, ZVSnsEvent) {}

DESCRIBE(ZVHeroCompoundEvent, ZVHeroDataEvent) {}

DESCRIBE(ZVHeroUpgradeStarEvent, ZVHeroDataEvent) {}

}  // namespace QuvData
