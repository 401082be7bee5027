#include "pets/EffectUtils.h"

namespace QelPet {

DESCRIBE(EffectUtils) {}

}  // namespace QelPet
