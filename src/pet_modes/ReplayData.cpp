#include "pet_modes/ReplayData.h"

namespace QelPet {

DESCRIBE_ENUM(RCmdSk) { MEMBERS(); }

DESCRIBE(ReplayData) {}

DESCRIBE(RCmdChangeTarget, ReplayData) {}

DESCRIBE(RCmdDead, ReplayData) {}

DESCRIBE(RCmdInit, ReplayData) {}

DESCRIBE(RCmdMoveTo, ReplayData) {}

DESCRIBE(RCmdSkillDamage, ReplayData) {}

DESCRIBE(RCmdSkillOver, ReplayData) {}

DESCRIBE(RCmdSkillStart, ReplayData) {}

DESCRIBE(RCmdStandbyToBattle, ReplayData) {}

DESCRIBE(RCmdType) {}

DESCRIBE(RCmdUseSkill, ReplayData) {}

}  // namespace QelPet
