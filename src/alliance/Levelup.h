/*
 * Declares the level-up event with its result type nested inside.
 */
#pragma once

#include "net/CommonSnsEvent.h"

namespace EmpireEvents {

struct Levelup : CommonSnsEvent {
  struct LevelUpData {
    DESCRIBED(LevelUpData)
  };
  DESCRIBED(Levelup)
};

}  // namespace EmpireEvents
