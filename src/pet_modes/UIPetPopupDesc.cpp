#include "pet_modes/UIPetPopupDesc.h"

namespace QelPet {

DESCRIBE(UIPetPopupDesc, Component) {}

}  // namespace QelPet
