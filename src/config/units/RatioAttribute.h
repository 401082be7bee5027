#pragma once

namespace Conf {

struct RatioAttribute {
  DESCRIBED(RatioAttribute)
};

}  // namespace Conf
