#include "pets/UIQelPet.h"

namespace QelPet {

DESCRIBE(UIQelPet, Army, Gof::IQelObserver, Gof::IObserver) {}

DESCRIBE(UIQelPet::MatRenderRef) {}

}  // namespace QelPet
