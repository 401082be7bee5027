#pragma once

namespace QelPet {

struct BattlePet {
  DESCRIBED(BattlePet)
};

}  // namespace QelPet
