/*
 * Describes the pet skill commands to the type system. The skills name APetSkillCmd as their base
 * and list no fields, so they differ by type alone; no skill logic is kept here.
 */
#include "pets/APetSkillCmd.h"

namespace QelPet {

DESCRIBE(APetSkillCmd) {}

void APetSkillCmd::Exe(const std::shared_ptr<PetData>& /*data*/, QELObject* /*target*/) {
  NOT_BUILT();
}

void APetSkillCmd::Exit() { NOT_BUILT(); }

void APetSkillCmd::OnSkillStart() { NOT_BUILT(); }

void APetSkillCmd::OnSkillDamage() { NOT_BUILT(); }

void APetSkillCmd::OnSkillOver() { NOT_BUILT(); }

void APetSkillCmd::OnSkillStateChanged(int /*state*/) { NOT_BUILT(); }

// The second argument repeats the base class from the header, here and for the skills below, so a
// change of base has to be made in both places.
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
