#include "pet_modes/UIPetDungeonDesc.h"

namespace QelPet {

DESCRIBE(UIPetDungeonDesc, Component) {}

}  // namespace QelPet
