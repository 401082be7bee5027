#pragma once

namespace SkrelFramework {

struct AppConst {
  DESCRIBED(AppConst)
};

}  // namespace SkrelFramework
