#pragma once

namespace Conf {

struct DefenseProductiveConf {
  DESCRIBED(DefenseProductiveConf)
};

}  // namespace Conf
