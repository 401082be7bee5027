#include "pets/UISetPetTowerProductive.h"

namespace QelPet {

DESCRIBE(UISetPetTowerProductive, Component, Gof::IQelObserver) {}

}  // namespace QelPet
