#pragma once

namespace QuvData {

struct WallRuneData {
  DESCRIBED(WallRuneData)
};

}  // namespace QuvData
