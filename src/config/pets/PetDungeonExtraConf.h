#pragma once

namespace Conf {

struct PetDungeonExtraConf {
  DESCRIBED(PetDungeonExtraConf)
};

}  // namespace Conf
