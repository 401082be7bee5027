#pragma once

namespace Sns {

struct MiniJSON {
  DESCRIBED(MiniJSON)
};

}  // namespace Sns
