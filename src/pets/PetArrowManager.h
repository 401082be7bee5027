/*
 * Declares two engine components, one for arrows and one for shooting.
 */
#pragma once

#include "engine/object/Component.h"

namespace QelPet {

class PetArrowManager : public Component {
 public:
  DESCRIBED(PetArrowManager)
};

class QelPetShoot : public Component {
 public:
  DESCRIBED(QelPetShoot)
};

}  // namespace QelPet
