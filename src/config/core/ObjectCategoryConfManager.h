#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

enum class GenderSk : int {};

enum class IdTypeSk : int {};

struct ObjectCategoryConf {
  DESCRIBED(ObjectCategoryConf)
};

struct ObjectCategoryConfManager : Conf::BaseConf<ObjectCategoryConfManager> {
  DESCRIBED(ObjectCategoryConfManager)
};

}  // namespace Conf
