#include "pet_modes/UIPetCultivateManager.h"

namespace QelPet {

DESCRIBE(UIPetCultivateManager, Component) {}

DESCRIBE(UIPetCultivateManager::KeyRef) {}

DESCRIBE(UIPetCultivateManager::ObjectPosCurvesData) {}

DESCRIBE(UIPetCultivateManager::TextColorRef) {}

DESCRIBE(UIPetCultivateManager_ACultivate, Component) {}

}  // namespace QelPet
