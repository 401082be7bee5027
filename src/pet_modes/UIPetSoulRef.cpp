#include "pet_modes/UIPetSoulRef.h"

namespace QelPet {

DESCRIBE(UIPetSoulRef, UIItemRef) {}

}  // namespace QelPet
