/*
 * Declares the pet command factory as a singleton.
 */
#pragma once

#include "core/Singleton.h"

namespace QelPet {

// The struct passes itself as the template argument, so the base knows the concrete type at
// compile time.
struct PetCmdFactory : Gof::Singleton<PetCmdFactory> {
  DESCRIBED(PetCmdFactory)
};

}  // namespace QelPet
