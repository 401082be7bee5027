// A level of the rune that walls can carry; the first is level 0.
#pragma once

#include "game/player/Resource.h"

namespace Conf {

struct WallRuneConf {
  std::string rune_id;
  std::string name;  // a text key
  int level = 0;
  int max_level = 0;  // stands in the row of level 0
  int hitPoints = 0;
  Resource upgradeBuildResource = RESOURCE_Gold;
  int upgradeBuildCost = 0;
  std::string build_item_required;  // item codes
  std::string upgrade_item_required;
  int upgrade_item_required_num = 0;
  int antiInjury = 0;
  int required_wall_nums = 0;
  int required_wall_level = 0;
  int upgrade_required_all_rune_level = 0;  // which every rune must have reached before
  DESCRIBED(WallRuneConf)
};

}  // namespace Conf
