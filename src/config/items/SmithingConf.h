#pragma once

namespace Conf {

struct SmithingConf {
  DESCRIBED(SmithingConf)
};

struct SmithingUpConf {
  DESCRIBED(SmithingUpConf)
};

}  // namespace Conf
