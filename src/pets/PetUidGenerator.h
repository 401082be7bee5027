/*
 * Declares the pet uid generator as a singleton; it passes itself as the template argument so that
 * the shared instance has its own type.
 */
#pragma once

#include "core/Singleton.h"

namespace QelPet {

struct PetUidGenerator : Gof::Singleton<PetUidGenerator> {
  DESCRIBED(PetUidGenerator)
};

}  // namespace QelPet
