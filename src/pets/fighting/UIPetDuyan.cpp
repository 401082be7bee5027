/*
 * Chooses for five kinds of pet which helpers of UIQelPet show the start and the strike of a
 * skill. They differ in whether a strike has an effect, a sound or a shake of the camera. The
 * skill's data comes from Data().
 */
#include "pets/fighting/UIPetDuyan.h"

#include "config/pets/PetUsedCfxConf.h"
#include "game/scenes/QELCamera.h"
#include "pets/effects/UIQelEffectRef.h"
#include "pets/fighting/PetData.h"
#include "pets/skills/TrampleConf.h"

using Conf::UsedApplySk;

namespace QelPet {

DESCRIBE(UIPetDuyan, UIQelPet) {}

void UIPetDuyan::PlayStartSkillEffect() { ShowSkillStart(); }

void UIPetDuyan::OnSkillDamage() {
  // The second skill's effect is added to the usual strike, not shown instead of it.
  if (Data()->IsSecondSkill()) PlayUsedEffect(UsedApplySk::SeckillDamage);
  ShowSkillDamage();
  QELCamera::instance()->Shake(-1);
}

std::vector<Ref<QELObject>> UIPetDuyan::AttackTargets() const {
  // Any other kind of skill gives null here, and the search then runs with a range of 0.
  const auto trample = std::dynamic_pointer_cast<Conf::TrampleConf>(Data()->BattleSkillCnf());
  return GetAreaTargets(trample ? trample->TrampleRange() : 0);
}

DESCRIBE(UIPetGemini, UIQelPet) {}

void UIPetGemini::PlayStartSkillEffect() { ShowSkillStart(); }

void UIPetGemini::OnSkillDamage() {
  if (Data()->IsSecondSkill()) PlayUsedEffect(UsedApplySk::SeckillDamage);
  ShowSkillDamage();
  QELCamera::instance()->Shake(-1);
}

DESCRIBE(UIPetHawk, UIQelPet) {}

void UIPetHawk::OnSkillDamage() { ShowSkillDamage(); }

UIQelEffectRef_EffectPosRef* UIPetHawk::PosRef() const {
  // The pointer leads into the effect component, so it must not outlive it.
  const Ref<UIQelEffectRef> places = EffectCtrl();
  return places ? &places->posEffects : nullptr;
}

DESCRIBE(UIPetSnake, UIQelPet) {}

// This strike is only heard; no effect is asked for.
void UIPetSnake::OnSkillDamage() { PlayUsedSound(UsedApplySk::SkillDamage); }

DESCRIBE(UIPetWolf, UIQelPet) {}

void UIPetWolf::OnSkillDamage() { ShowSkillDamage(); }

}  // namespace QelPet
