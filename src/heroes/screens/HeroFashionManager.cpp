#include "heroes/screens/HeroFashionManager.h"

namespace QuvData {

DESCRIBE(GetFashionDataEvent, ZVSnsEvent) {}

DESCRIBE(HeroFashionManager) {}

DESCRIBE(HeroFashionManager::FashionData) {}

}  // namespace QuvData
