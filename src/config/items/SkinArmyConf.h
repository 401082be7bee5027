#pragma once

namespace Conf {

struct SkinArmyConf {
  DESCRIBED(SkinArmyConf)
};

}  // namespace Conf
