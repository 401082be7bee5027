#include "pets/QelPetArrow.h"

namespace QuvData {

DESCRIBE(QelPetArrow) {}

DESCRIBE(BlazeArrow, QelPetArrow) {}

DESCRIBE(StraightArrow, QelPetArrow) {}

}  // namespace QuvData
