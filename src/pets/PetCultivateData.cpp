#include "pets/PetCultivateData.h"

namespace QelPet {

DESCRIBE(PetCompoundEvent, ZVSnsEvent) {}

DESCRIBE(PetCultivateData) {}

DESCRIBE(SendPetEvolutionEvent, ZVSnsEvent) {}

DESCRIBE(SendPetUpLevelEvent, ZVSnsEvent) {}

DESCRIBE(SendPetUpMagicEvent, ZVSnsEvent) {}

DESCRIBE(SendPetUpMoshenLevelEvent, ZVSnsEvent) {}

DESCRIBE(SendPetUpStarEvent, ZVSnsEvent) {}

DESCRIBE(UpgradeMoshenStarEvent, ZVSnsEvent) {}

}  // namespace QelPet
