// How the buildings of one kind differ on the map of a pet dungeon.
#pragma once

#include "game/objects/QELObjectID.h"

namespace Conf {

struct BuildExtraConf {
  QELObjectID build_type = ID_None;
  int total_hp = 0;     // further hit points
  int lose_hp = 0;      // damage taken before the battle begins
  int instant_atk = 0;  // another attack value
  DESCRIBED(BuildExtraConf)
};

}  // namespace Conf
