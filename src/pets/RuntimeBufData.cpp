#include "pets/RuntimeBufData.h"

namespace QelPet {

DESCRIBE(RuntimeBufData) {}

}  // namespace QelPet
