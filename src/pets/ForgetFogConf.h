/*
 * Makes ForgetFogConf a PetSkillConf, sharing that type's skill interface.
 */
#pragma once

#include "pets/PetSkillConf.h"

namespace Conf {

struct ForgetFogConf : PetSkillConf {
  DESCRIBED(ForgetFogConf)
};

}  // namespace Conf
