// Deciphers the downloaded game data.
#pragma once

class Bundle;

namespace Blo {

struct Blo {
  static std::string Get(Bundle* bundle);  // unloads the bundle; throws when it is no such one
  DESCRIBED(Blo)
};

}  // namespace Blo
