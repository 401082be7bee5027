#include "pet_modes/UIPetQualifiers.h"

namespace QelPet {

DESCRIBE(UIPetQualifiers, Component) {}

}  // namespace QelPet
