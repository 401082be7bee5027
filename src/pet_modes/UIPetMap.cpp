#include "pet_modes/UIPetMap.h"

namespace QelPet {

DESCRIBE(UIPetMap, Component, IPetCardLister) {}

DESCRIBE(UIStageCardsRef) {}

}  // namespace QelPet
