/*
 * Declares the history card and the rewards dialog as two independent Components.
 */
#pragma once

#include "engine/object/Component.h"

namespace EWar {

class EWarHistoryCard : public Component {
 public:
  DESCRIBED(EWarHistoryCard)
};

class EWarRewardsInfo : public Component {
 public:
  DESCRIBED(EWarRewardsInfo)
};

}  // namespace EWar
