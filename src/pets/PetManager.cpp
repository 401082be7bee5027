#include "pets/PetManager.h"

namespace QelPet {

DESCRIBE_ENUM(EBattleSk) { MEMBERS(Unknow, None, Dungeon, Pvp, Champion, CrossChampion, Raid); }

DESCRIBE_ENUM(PetManager_TutSk) { MEMBERS(); }

DESCRIBE(PetManager) {}

DESCRIBE(PetManager_MainSkillConf) {}

}  // namespace QelPet
