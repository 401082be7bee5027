#include "pet_modes/UIPetRaidMap.h"

namespace QelPet {

DESCRIBE(UIPetRaidMap, Component, Gof::IQelObserver) {}

DESCRIBE(UIPetRaidMap::ServerPetRaidModelDecorator) {}

}  // namespace QelPet
