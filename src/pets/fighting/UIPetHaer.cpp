/*
 * Chooses how the skills of seven shooting pets look and sound, and lets an arrow fly when
 * AttackDelegate is called. Six of them leave the shot to ShootTarget, while UIPetSairen first
 * looks for a new target if the old one is dead. Start and strike use the helpers of UIQelPet,
 * with times from Data() where an effect must last as long as the skill or its buff.
 */
#include "pets/fighting/UIPetHaer.h"

#include "config/pets/PetUsedCfxConf.h"
#include "game/scenes/QELCamera.h"
#include "pets/fighting/PetData.h"

using Conf::UsedApplySk;

namespace QelPet {

DESCRIBE(UIPetAquarius, UIQelPet) {}

void UIPetAquarius::OnSkillDamage() { ShowSkillDamage(); }

void UIPetAquarius::AttackDelegate() { ShootTarget(); }

DESCRIBE(UIPetDragonBaby, UIQelPet) {}

void UIPetDragonBaby::OnSkillDamage() { PlayUsedSound(UsedApplySk::SkillDamage); }

void UIPetDragonBaby::AttackDelegate() { ShootTarget(); }

DESCRIBE(UIPetHaer, UIQelPet) {}

void UIPetHaer::PlayStartSkillEffect() { ShowSkillStart(); }

void UIPetHaer::OnSkillDamage() {
  if (Data()->IsSecondSkill()) PlayUsedEffect(UsedApplySk::SeckillDamage);
  // The effect is given the time of all the skill's pauses together, for example 0.5 times 6,
  // which is 3.
  ShowSkillDamage(Data()->SkillBuffDuration());
}

void UIPetHaer::AttackDelegate() { ShootTarget(); }

DESCRIBE(UIPetKalv, UIQelPet) {}

void UIPetKalv::OnSkillDamage() { ShowSkillDamage(); }

void UIPetKalv::AttackDelegate() { ShootTarget(); }

DESCRIBE(UIPetSairen, UIQelPet) {}

void UIPetSairen::PlayStartSkillEffect() {
  // Given the real duration, so that the effect covers the whole skill and not just its start.
  PlayUsedEffect(UsedApplySk::SkillStart, Data()->RealSkillDuration());
  PlayUsedSound(UsedApplySk::SkillStart);
}

void UIPetSairen::OnSkillDamage() { PlayUsedSound(UsedApplySk::SkillDamage); }

// It shoots at the next target in the same swing.
void UIPetSairen::AttackDelegate() {
  // needReseek can be refused or find nobody, so the target is asked for once more before the
  // shot.
  if (!HasLivingTarget()) needReseek(true);
  if (target()) ShootArrow();
}

DESCRIBE(UIPetTitan, UIQelPet) {}

void UIPetTitan::PlayStartSkillEffect() { ShowSkillStart(); }

void UIPetTitan::OnSkillDamage() {
  // Sound and a shake of the camera, with no effect of its own.
  PlayUsedSound(UsedApplySk::SkillDamage);
  QELCamera::instance()->Shake(-1);
}

void UIPetTitan::AttackDelegate() { ShootTarget(); }

DESCRIBE(UIPetVirgo, UIQelPet) {}

void UIPetVirgo::PlayStartSkillEffect() { UIQelPet::PlayStartSkillEffect(); }

void UIPetVirgo::OnSkillDamage() { ShowSkillDamage(); }

void UIPetVirgo::AttackDelegate() { ShootTarget(); }

}  // namespace QelPet
