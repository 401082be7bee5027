#include "pets/PetData.h"

namespace QelPet {

DESCRIBE_ENUM(PetData_BattleMode) { MEMBERS(None, Standby, Battle, Skill, Destroy); }

DESCRIBE_ENUM(PetData_NotifyStatus) { MEMBERS(); }

DESCRIBE_ENUM(PetData_PetRoleSk) { MEMBERS(None, Normal, Puppet, GodOfWar, Defense); }

DESCRIBE(IBloodSacrifice) {}

DESCRIBE(PetData, AvatarData, Hero_ISlave) {}

DESCRIBE(PetDummyData) {}

DESCRIBE_ENUM(PetDummyData::DummySk) { MEMBERS(); }

DESCRIBE(RuntimePetData) {}

}  // namespace QelPet
