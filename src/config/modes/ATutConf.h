#pragma once

namespace Conf {

struct ATutConf {
  virtual ~ATutConf() = default;
  DESCRIBED(ATutConf)
};

}  // namespace Conf
