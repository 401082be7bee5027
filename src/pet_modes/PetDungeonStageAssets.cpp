#include "pet_modes/PetDungeonStageAssets.h"

namespace QelPet {

DESCRIBE(PetDungeonStageAssets, DataAsset) {}

DESCRIBE(PetRaidBossDesc) {}

DESCRIBE(StageConf) {}

}  // namespace QelPet
