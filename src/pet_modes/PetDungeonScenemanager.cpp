#include "pet_modes/PetDungeonScenemanager.h"

namespace QelPet {

DESCRIBE_ENUM(DungeonPhase) { MEMBERS(); }

DESCRIBE(PetDungeonScenemanager, HighLimitSceneManger) {}

DESCRIBE(PetDungeonScenemanager::BattlePetConf) { FIELDS(MaxSelectedPets, MaxBattlePets); }

DESCRIBE(PetDungeonScenemanager::BossCameraSettings) {}

DESCRIBE(PetDungeonScenemanager::EmbattleConf) {}

DESCRIBE(PetDungeonScenemanager::EmbattleTimeRef) {}

DESCRIBE(PetDungeonScenemanager::PosRef) {}

DESCRIBE(PetDungeonScenemanager_IArmyDispatch) {}

}  // namespace QelPet
