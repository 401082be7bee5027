#include "pets/APetSkillCmd.h"

namespace QelPet {

DESCRIBE(APetSkillCmd) {}

DESCRIBE(BlazeSkill, APetSkillCmd) {}

DESCRIBE(CharmSingSkill, APetSkillCmd) {}

DESCRIBE(CleavedSkySkill, APetSkillCmd) {}

DESCRIBE(CureOfRainSkill, APetSkillCmd) {}

DESCRIBE(ForgetFogSkill, APetSkillCmd) {}

DESCRIBE(GhostStormSecSkill, APetSkillCmd) {}

DESCRIBE(GhostStormSkill, APetSkillCmd) {}

DESCRIBE(KissOfBlessSkill, APetSkillCmd) {}

DESCRIBE(MirrorOfDummySkill, APetSkillCmd) {}

DESCRIBE(TrampleSecSkill, APetSkillCmd) {}

DESCRIBE(TrampleSkill, APetSkillCmd) {}

DESCRIBE(TwinCureSkill, APetSkillCmd) {}

DESCRIBE(WorrySkill, APetSkillCmd) {}

}  // namespace QelPet
