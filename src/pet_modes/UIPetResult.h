/*
 * Declares the pet result component with its enums.
 */
#pragma once

#include "engine/object/Component.h"

namespace QelPet {

class UIPetResult : public Component {
 public:
  enum class NextPhase : int {};
  // UIPetRaidResult casts these to int to select a panel, so renumbering them changes which panel
  // it shows.
  enum class ResultSk : int { Victory = 0, Award = 1, Defeat = 2 };
  DESCRIBED(UIPetResult)
};

}  // namespace QelPet
