#include "heroes/data/HeroSoulManager.h"

namespace QuvData {

DESCRIBE_ENUM(HeroSoulManager_cSoulEvtNames) { MEMBERS(None, ShowHint, Compound, BuyHero, UpStar); }

DESCRIBE(HeroSoulManager) {}

}  // namespace QuvData
