/*
 * Declares the window component, its data record and, nested in the component, an event derived
 * from ZVSnsEvent.
 */
#pragma once

#include "engine/object/Component.h"
#include "net/ZVSnsEvent.h"

namespace QelPet {

struct PetChampionRankData {
  DESCRIBED(PetChampionRankData)
};

class PetChampionRankUI : public Component {
 public:
  struct SendGetLastLeaderBoard : ZVSnsEvent {
    DESCRIBED(SendGetLastLeaderBoard)
  };
  DESCRIBED(PetChampionRankUI)
};

}  // namespace QelPet
