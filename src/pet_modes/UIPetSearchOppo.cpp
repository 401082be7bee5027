#include "pet_modes/UIPetSearchOppo.h"

namespace QelPet {

DESCRIBE(UIPetSearchOppo, Component) {}

}  // namespace QelPet
