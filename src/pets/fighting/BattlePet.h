// One pet of a line-up, as requests carry it.
#pragma once

namespace QelPet {

struct BattlePet {
  std::string pet_id;
  int mode = 0;  // PetItem::EmbattleMode
  DESCRIBED(BattlePet)
};

}  // namespace QelPet
