#include "pets/QelPetTower.h"

namespace QelPet {

DESCRIBE(QelPetTower, Defence, QuvData::IDefenseProductiveObserver) {}

DESCRIBE_ENUM(QelPetTower::DPSk) { MEMBERS(); }

}  // namespace QelPet
