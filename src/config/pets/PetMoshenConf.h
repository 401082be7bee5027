#pragma once

namespace Conf {

struct PetMoshenConf {
  DESCRIBED(PetMoshenConf)
};

struct PetMoshenUpConf {
  DESCRIBED(PetMoshenUpConf)
};

}  // namespace Conf
