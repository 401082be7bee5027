#pragma once

namespace Conf {

struct AccelerateData {
  DESCRIBED(AccelerateData)
};

}  // namespace Conf
