/*
 * Declares the component whose parts are described in LocalPetPrefabs.cpp.
 */
#pragma once

#include "engine/object/Component.h"

namespace QelPet {

class LocalPetPrefabs : public Component {
 public:
  DESCRIBED(LocalPetPrefabs)
};

}  // namespace QelPet
