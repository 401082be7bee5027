#pragma once

#include "tutorial/RecAchArrowRoot.h"

namespace QelTut {

struct MixedGuildCollection : RecAchArrowRoot_GuildCollection {
  DESCRIBED(MixedGuildCollection)
};

}  // namespace QelTut
