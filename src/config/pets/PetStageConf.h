#pragma once

namespace Conf {

struct PetStageConf {
  DESCRIBED(PetStageConf)
};

}  // namespace Conf
