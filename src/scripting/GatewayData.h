#pragma once

namespace SkrelFramework {

struct GatewayData {
  DESCRIBED(GatewayData)
};

}  // namespace SkrelFramework
