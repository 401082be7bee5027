#pragma once

#include "engine/store/DataAsset.h"

namespace Conf {

struct ClsConf {
  DESCRIBED(ClsConf)
};

struct ConfManagerFactory : DataAsset {
  DESCRIBED(ConfManagerFactory)
};

}  // namespace Conf
