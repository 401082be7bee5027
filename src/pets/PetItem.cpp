#include "pets/PetItem.h"

namespace QelPet {

DESCRIBE_ENUM(PetItem_EmbattleMode) { MEMBERS(None, Main, Sub1, Sub2, Candidacy1, Candidacy9); }

DESCRIBE(PetItem, Inv::Item) {}

DESCRIBE_ENUM(PetItem::EvolutionSk) { MEMBERS(); }

DESCRIBE(PetMagic) {}

}  // namespace QelPet
