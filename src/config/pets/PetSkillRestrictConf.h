#pragma once

namespace Conf {

struct PetSkillRestrictConf {
  DESCRIBED(PetSkillRestrictConf)
};

}  // namespace Conf
