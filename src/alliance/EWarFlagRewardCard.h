/*
 * Declares the flag reward card as a Component in namespace EWar.
 */
#pragma once

#include "engine/object/Component.h"

namespace EWar {

class EWarFlagRewardCard : public Component {
 public:
  DESCRIBED(EWarFlagRewardCard)
};

}  // namespace EWar
