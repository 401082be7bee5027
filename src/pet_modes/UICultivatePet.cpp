#include "pet_modes/UICultivatePet.h"

namespace QelPet {

DESCRIBE(UICultivatePet, UIPetCultivateManager_ACultivate) {}

DESCRIBE(UICultivatePet::UILabelColorRef) {}

DESCRIBE(UICultivatePet::UIUpMagicRef) {}

}  // namespace QelPet
