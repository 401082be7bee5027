#pragma once

namespace Blo {

struct Blo {
  DESCRIBED(Blo)
};

}  // namespace Blo
