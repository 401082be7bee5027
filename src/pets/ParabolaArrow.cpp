#include "pets/ParabolaArrow.h"

namespace QuvData {

DESCRIBE(FallRockArrow, QelPetArrow) {}

DESCRIBE(ParabolaArrow, QelPetArrow) {}

}  // namespace QuvData
