/*
 * Registers sender and recever as parts; the component has no behaviour of its own.
 */
#include "unmade/pets/effects/QelPetShoot.h"

#include "pets/fighting/UIQelPet.h"

namespace QelPet {

DESCRIBE(QelPetShoot, Component) { PARTS(sender, recever); }

}  // namespace QelPet
