#include "pet_modes/UIPetTutControl.h"

namespace QelPet {

DESCRIBE(UIPetTutControl, Component) {}

}  // namespace QelPet
