/*
 * Describes five pet species classes built directly on UIQelPet and defines their skill hooks.
 * Each has its own OnSkillDamage; Duyan adds a target list and Hawk an accessor for effect
 * positions. Method bodies consist of NOT_BUILT().
 */
#include "pets/UIPetDuyan.h"

namespace QelPet {

DESCRIBE(UIPetDuyan, UIQelPet) {}

void UIPetDuyan::PlayStartSkillEffect() { NOT_BUILT(); }

void UIPetDuyan::OnSkillDamage() { NOT_BUILT(); }

// Typed to return the list by value, so a caller may sort or trim its copy without affecting the
// pet.
std::vector<Ref<QELObject>> UIPetDuyan::AttackTargets() const { NOT_BUILT(); }

DESCRIBE(UIPetGemini, UIQelPet) {}

void UIPetGemini::PlayStartSkillEffect() { NOT_BUILT(); }

void UIPetGemini::OnSkillDamage() { NOT_BUILT(); }

DESCRIBE(UIPetHawk, UIQelPet) {}

void UIPetHawk::OnSkillDamage() { NOT_BUILT(); }

UIQelEffectRef_EffectPosRef* UIPetHawk::PosRef() const { NOT_BUILT(); }

DESCRIBE(UIPetSnake, UIQelPet) {}

void UIPetSnake::OnSkillDamage() { NOT_BUILT(); }

DESCRIBE(UIPetWolf, UIQelPet) {}

void UIPetWolf::OnSkillDamage() { NOT_BUILT(); }

}  // namespace QelPet
