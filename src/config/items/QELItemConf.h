#pragma once

namespace Conf {

struct QELItemConf {
  DESCRIBED(QELItemConf)
};

}  // namespace Conf
