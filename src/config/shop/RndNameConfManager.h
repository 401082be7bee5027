#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

enum class RndSk : int {};

struct RndNameConf {
  DESCRIBED(RndNameConf)
};

struct RndNameConfManager : Conf::BaseConf<RndNameConfManager> {
  DESCRIBED(RndNameConfManager)
};

}  // namespace Conf
