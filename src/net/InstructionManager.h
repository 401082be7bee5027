/*
 * Declares the instruction manager as a singleton over its own type.
 */
#pragma once

#include "core/Singleton.h"

namespace Sns {

struct InstructionManager : Gof::Singleton<InstructionManager> {
  DESCRIBED(InstructionManager)
};

}  // namespace Sns
