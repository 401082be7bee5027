/*
 * Declares the army, member and reward structs, of which the member alone is a Gof::ASubject.
 */
#pragma once

#include "battle_session/scenes/ReinforceArmy.h"
#include "core/ASubject.h"

namespace EWarData {

struct EWarArmy : ReinforceArmy {
  DESCRIBED(EWarArmy)
};

struct EWarMemberData : Gof::ASubject {
  DESCRIBED(EWarMemberData)
};

struct EWarReward {
  DESCRIBED(EWarReward)
};

}  // namespace EWarData
