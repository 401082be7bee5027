#include "pet_modes/UIPetItemRef.h"

namespace QelPet {

DESCRIBE(UIPetItemRef, UIItemRef, Gof::IQelObserver) {}

}  // namespace QelPet
