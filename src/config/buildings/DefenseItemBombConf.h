#pragma once

namespace Conf {

struct DefenseItemBombConf {
  DESCRIBED(DefenseItemBombConf)
};

struct DefenseItemBombUpConf {
  DESCRIBED(DefenseItemBombUpConf)
};

}  // namespace Conf
