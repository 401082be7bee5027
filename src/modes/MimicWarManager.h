/*
 * Declares the mimic war manager as a Gof::Singleton of itself, so it is reached through one
 * shared instance.
 */
#pragma once

#include "core/Singleton.h"

namespace MimicWar {

struct MimicWarManager : Gof::Singleton<MimicWarManager> {
  DESCRIBED(MimicWarManager)
};

}  // namespace MimicWar
