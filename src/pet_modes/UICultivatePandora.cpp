#include "pet_modes/UICultivatePandora.h"

namespace QelPet {

DESCRIBE(UICultivatePandora, UIPetCultivateManager_ACultivate) {}

DESCRIBE(UICultivatePandora::UIButtonHint) {}

}  // namespace QelPet
