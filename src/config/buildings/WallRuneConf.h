#pragma once

namespace Conf {

struct WallRuneConf {
  DESCRIBED(WallRuneConf)
};

}  // namespace Conf
