#pragma once

namespace ZVTools {

struct BuildOverlapHelper {
  DESCRIBED(BuildOverlapHelper)
};

}  // namespace ZVTools
