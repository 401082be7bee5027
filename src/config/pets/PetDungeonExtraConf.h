// How the buildings on a dungeon's map differ from the usual.
#pragma once

#include "config/core/Rows.h"

namespace Conf {

struct BuildExtraConf;

struct PetDungeonExtraConf {
  std::string challenge_id;
  Rows<BuildExtraConf> builds;
  DESCRIBED(PetDungeonExtraConf)
};

}  // namespace Conf
