/*
 * Carries one use of a skill through its states: Exe stores the pet and the target,
 * OnSkillStateChanged turns state numbers into calls, and the start and damage steps go on to the
 * row of the pet's battle skill. The pet is held weakly and locked anew in each step, so a step
 * for a pet that is gone does nothing. The named skills below add no behaviour.
 */
#include "pets/skills/APetSkillCmd.h"

#include "game/objects/QELObject.h"
#include "pets/fighting/PetData.h"
#include "pets/skills/PetSkillConf.h"

namespace QelPet {

DESCRIBE(APetSkillCmd) {}

void APetSkillCmd::Exe(const std::shared_ptr<PetData>& data, QELObject* target) {
  mData = data;
  mTgt = target;
}

// From here on lock() gives null, so a late start or damage call has no effect.
void APetSkillCmd::Exit() {
  mData.reset();
  mTgt = nullptr;
}

void APetSkillCmd::OnSkillStart() {
  const auto pet = mData.lock();
  const auto row = pet ? pet->BattleSkillCnf() : nullptr;
  if (row && !pet->InReplay()) row->OnSkillStart(pet.get());
}

void APetSkillCmd::OnSkillDamage() {
  const auto pet = mData.lock();
  const auto row = pet ? pet->BattleSkillCnf() : nullptr;
  if (row && !pet->InReplay()) row->OnSkillDamage(pet.get());
}

void APetSkillCmd::OnSkillOver() { Exit(); }

void APetSkillCmd::OnSkillStateChanged(int state) {
  const auto pet = mData.lock();
  if (!pet || pet->InReplay()) return;
  if (state == 1) OnSkillStart();
  if (state == 2) OnSkillDamage();
  if (state == 3) OnSkillOver();
}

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
