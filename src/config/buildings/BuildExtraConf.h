#pragma once

namespace Conf {

struct BuildExtraConf {
  DESCRIBED(BuildExtraConf)
};

}  // namespace Conf
