/*
 * Declares the pet skill configuration as an ISerialConf, the base that RageOfRockConf builds on
 * through it.
 */
#pragma once

#include "config/core/ISerialConf.h"

namespace Conf {

struct PetSkillConf : ISerialConf {
  DESCRIBED(PetSkillConf)
};

}  // namespace Conf
