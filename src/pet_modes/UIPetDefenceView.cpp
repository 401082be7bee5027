#include "pet_modes/UIPetDefenceView.h"

namespace QelPet {

DESCRIBE(UIPetDefenceView, UIPetPickupView) {}

}  // namespace QelPet
