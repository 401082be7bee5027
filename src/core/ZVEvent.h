#pragma once

namespace ZVFramework {

struct ZVEvent {
  DESCRIBED(ZVEvent)
};

}  // namespace ZVFramework
