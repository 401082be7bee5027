/*
 * Declares the replay manager as a Gof::Singleton of itself.
 */
#pragma once

#include "core/Singleton.h"

namespace EWar {

struct EWarReplayManager : Gof::Singleton<EWarReplayManager> {
  DESCRIBED(EWarReplayManager)
};

}  // namespace EWar
