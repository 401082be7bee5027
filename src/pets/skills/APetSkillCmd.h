// One use of a pet's skill, from its start to its end. It asks the skill's table row to act; in a
// replay the record acts instead.
#pragma once

class QELObject;

namespace QelPet {

struct PetData;

struct APetSkillCmd {
  virtual ~APetSkillCmd() = default;
  virtual void Exe(const std::shared_ptr<PetData>& data, QELObject* target);
  virtual void Exit();
  virtual void OnSkillStart();
  virtual void OnSkillDamage();
  virtual void OnSkillOver();

  void OnSkillStateChanged(int state);  // 1 starts, 2 strikes, 3 ends

 protected:
  std::weak_ptr<PetData> mData;  // it holds the command
  Ref<QELObject> mTgt;           // when the skill began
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
