#include "pet_modes/PetPvpScenemanager.h"

namespace QelPet {

DESCRIBE(PetPvpScenemanager, HighLimitSceneManger) {}

DESCRIBE(PetPvpScenemanager::BossCameraSettings) {}

DESCRIBE(PetPvpScenemanager::EmbattleConf) {}

DESCRIBE(PetPvpScenemanager::PosRef) {}

}  // namespace QelPet
