#include "pet_modes/UIPetMagicCard.h"

namespace QelPet {

DESCRIBE(UIPetMagicCard, Component, Gof::IQelObserver) {}

}  // namespace QelPet
