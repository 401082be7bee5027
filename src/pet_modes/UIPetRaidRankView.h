/*
 * Declares the raid ranking component and the enum of its two view states.
 */
#pragma once

#include "engine/object/Component.h"

namespace QelPet {

enum class PetRankViewState : int { MainView = 0, SubView = 1 };

class UIPetRaidRankView : public Component {
 public:
  DESCRIBED(UIPetRaidRankView)
};

}  // namespace QelPet
