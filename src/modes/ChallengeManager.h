/*
 * Declares the challenge manager as a described AbstractManager.
 */
#pragma once

#include "core/AbstractManager.h"

namespace Pvp {

struct ChallengeManager : AbstractManager {
  DESCRIBED(ChallengeManager)
};

}  // namespace Pvp
