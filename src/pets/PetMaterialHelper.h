/*
 * Declares the pet material helper as an engine Component, so it can be handled as one.
 */
#pragma once

#include "engine/object/Component.h"

namespace QelPet {

class PetMaterialHelper : public Component {
 public:
  DESCRIBED(PetMaterialHelper)
};

}  // namespace QelPet
