/*
 * Makes BlazeConf a PetSkillConf, usable wherever that base is taken.
 */
#pragma once

#include "pets/PetSkillConf.h"

namespace Conf {

struct BlazeConf : PetSkillConf {
  DESCRIBED(BlazeConf)
};

}  // namespace Conf
