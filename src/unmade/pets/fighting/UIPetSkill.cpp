/*
 * Times a skill from its trigger to its end. Trigger stores the data, resets the clock and enables
 * the component; onFrame then adds up frame time, reports the damage once after SkillDelay and the
 * end after SkillDuration.
 */
#include "unmade/pets/fighting/UIPetSkill.h"

#include "engine/time/Clock.h"
#include "pets/fighting/PetData.h"

namespace QelPet {

DESCRIBE(UIPetSkill, Component) {}

void UIPetSkill::onStart() { enabled(false); }

void UIPetSkill::onFrame() {
  if (!mData) return;
  mElapseTime += Clock::frameTime();
  if (mElapseTime > mData->SkillDuration()) {
    // The state is reset before OnSkillOver is called, so a Trigger from inside that call is not
    // undone afterwards.
    mElapseTime = 0;
    mCanDamage = false;
    enabled(false);
    mData->OnSkillOver();
  } else if (mCanDamage && mElapseTime > mData->SkillDelay()) {
    mCanDamage = false;
    mData->OnSkillDamage();
  }
}

void UIPetSkill::Trigger(const std::shared_ptr<PetData>& data) {
  mData = data;
  mElapseTime = 0;
  mCanDamage = true;
  enabled(true);
}

std::shared_ptr<Conf::PetSkillConf> UIPetSkill::SkillConf() const {
  // Asks mData just until a conf has been found; without data the result is null.
  if (!mSkCfg && mData) mSkCfg = mData->BattleSkillCnf();
  return mSkCfg;
}

DESCRIBE(UICleavedSky, UIPetSkill) {}

DESCRIBE(UIForgetFog, UIPetSkill) {}

DESCRIBE(UITwinSnakeCure, UIPetSkill) {}

}  // namespace QelPet
