/*
 * Declares the data manager as a Gof::Singleton of itself.
 */
#pragma once

#include "core/Singleton.h"

namespace EWar {

struct EWarDataManager : Gof::Singleton<EWarDataManager> {
  DESCRIBED(EWarDataManager)
};

}  // namespace EWar
