#include "pet_modes/PetReplayScenemanager.h"

namespace QelPet {

DESCRIBE(PetReplayScenemanager, HighLimitSceneManger) {}

}  // namespace QelPet
