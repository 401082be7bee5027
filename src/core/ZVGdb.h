#pragma once

namespace ZVTools {

struct ZVGdb {
  DESCRIBED(ZVGdb)
};

}  // namespace ZVTools
