#pragma once

namespace Conf {

struct MagicExtraConf {
  DESCRIBED(MagicExtraConf)
};

struct MagicExtraUpConf {
  DESCRIBED(MagicExtraUpConf)
};

}  // namespace Conf
