#include "pet_modes/UIPetCard.h"

namespace QelPet {

DESCRIBE(IPetCardLister) {}

DESCRIBE(UIPetCard, Component) {}

}  // namespace QelPet
