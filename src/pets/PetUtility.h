#pragma once

namespace QelPet {

struct PetUtility {
  DESCRIBED(PetUtility)
};

}  // namespace QelPet
