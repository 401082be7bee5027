#include "pet_modes/UIPetPvpResult.h"

namespace QelPet {

DESCRIBE(UIPetPvpResult, Component) {}

}  // namespace QelPet
