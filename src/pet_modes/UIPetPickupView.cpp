#include "pet_modes/UIPetPickupView.h"

namespace QelPet {

DESCRIBE(UIPetPickupView, Component, IPetCardLister) {}

}  // namespace QelPet
