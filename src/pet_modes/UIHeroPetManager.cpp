#include "pet_modes/UIHeroPetManager.h"

namespace QelPet {

DESCRIBE(UIHeroPetManager, Component, IPetCardLister) {}

}  // namespace QelPet
