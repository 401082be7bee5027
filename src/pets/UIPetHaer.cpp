#include "pets/UIPetHaer.h"

namespace QelPet {

DESCRIBE(UIPetAquarius, UIQelPet) {}

DESCRIBE(UIPetDragonBaby, UIQelPet) {}

DESCRIBE(UIPetHaer, UIQelPet) {}

DESCRIBE(UIPetKalv, UIQelPet) {}

DESCRIBE(UIPetSairen, UIQelPet) {}

DESCRIBE(UIPetTitan, UIQelPet) {}

DESCRIBE(UIPetVirgo, UIQelPet) {}

}  // namespace QelPet
