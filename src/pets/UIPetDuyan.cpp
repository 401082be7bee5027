#include "pets/UIPetDuyan.h"

namespace QelPet {

DESCRIBE(UIPetDuyan, UIQelPet) {}

DESCRIBE(UIPetGemini, UIQelPet) {}

DESCRIBE(UIPetHawk, UIQelPet) {}

DESCRIBE(UIPetSnake, UIQelPet) {}

DESCRIBE(UIPetWolf, UIQelPet) {}

}  // namespace QelPet
