#pragma once

namespace Conf {

struct BlessingCategoryData {
  DESCRIBED(BlessingCategoryData)
};

struct BlessingData {
  DESCRIBED(BlessingData)
};

struct BlessingExpData {
  DESCRIBED(BlessingExpData)
};

struct GodData {
  DESCRIBED(GodData)
};

}  // namespace Conf
