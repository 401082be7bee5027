#include "pet_modes/UICultivateMoshen.h"

namespace QelPet {

DESCRIBE(UICultivateMoshen, UIPetCultivateManager_ACultivate) {}

DESCRIBE(UICultivateMoshen::UIMoshenPropertyRef, UIPetCultivateLevelDescView_UIPropertyRef) {}

}  // namespace QelPet
