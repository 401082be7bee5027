/*
 * Declares a common base for pet skill commands and one type for each skill. The skills add no
 * fields, so code that holds one through the base can tell them apart only by their type.
 */
#pragma once

namespace QelPet {

struct APetSkillCmd {
  // Virtual, so that a skill may be deleted through a pointer to the base.
  virtual ~APetSkillCmd() = default;
  // Pairs with the DESCRIBE of the same name in the .cpp; renaming a type means changing both.
  DESCRIBED(APetSkillCmd)
};

struct BlazeSkill : APetSkillCmd {
  DESCRIBED(BlazeSkill)
};

struct CharmSingSkill : APetSkillCmd {
  DESCRIBED(CharmSingSkill)
};

struct CleavedSkySkill : APetSkillCmd {
  DESCRIBED(CleavedSkySkill)
};

struct CureOfRainSkill : APetSkillCmd {
  DESCRIBED(CureOfRainSkill)
};

struct ForgetFogSkill : APetSkillCmd {
  DESCRIBED(ForgetFogSkill)
};

struct GhostStormSecSkill : APetSkillCmd {
  DESCRIBED(GhostStormSecSkill)
};

struct GhostStormSkill : APetSkillCmd {
  DESCRIBED(GhostStormSkill)
};

struct KissOfBlessSkill : APetSkillCmd {
  DESCRIBED(KissOfBlessSkill)
};

struct MirrorOfDummySkill : APetSkillCmd {
  DESCRIBED(MirrorOfDummySkill)
};

struct TrampleSecSkill : APetSkillCmd {
  DESCRIBED(TrampleSecSkill)
};

struct TrampleSkill : APetSkillCmd {
  DESCRIBED(TrampleSkill)
};

struct TwinCureSkill : APetSkillCmd {
  DESCRIBED(TwinCureSkill)
};

struct WorrySkill : APetSkillCmd {
  DESCRIBED(WorrySkill)
};

}  // namespace QelPet
