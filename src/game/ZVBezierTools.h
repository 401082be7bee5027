#pragma once

namespace ZVTools {

struct ZVBezierTools {
  DESCRIBED(ZVBezierTools)
};

}  // namespace ZVTools
