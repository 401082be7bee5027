#pragma once

namespace ZVTools {

struct ASimulator {
  virtual ~ASimulator() = default;
  DESCRIBED(ASimulator)
};

}  // namespace ZVTools
