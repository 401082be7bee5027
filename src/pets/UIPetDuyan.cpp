#include "pets/UIPetDuyan.h"

namespace QelPet {

DESCRIBE(UIPetDuyan, UIQelPet) {}

void UIPetDuyan::AttackDelegate() { NOT_BUILT(); }

void UIPetDuyan::PlayStartSkillEffect() { NOT_BUILT(); }

void UIPetDuyan::OnSkillDamage() { NOT_BUILT(); }

std::vector<Ref<QELObject>> UIPetDuyan::AttackTargets() const { NOT_BUILT(); }

DESCRIBE(UIPetGemini, UIQelPet) {}

void UIPetGemini::AttackDelegate() { NOT_BUILT(); }

void UIPetGemini::PlayStartSkillEffect() { NOT_BUILT(); }

void UIPetGemini::OnSkillDamage() { NOT_BUILT(); }

DESCRIBE(UIPetHawk, UIQelPet) {}

void UIPetHawk::AttackDelegate() { NOT_BUILT(); }

void UIPetHawk::PlayStartSkillEffect() { NOT_BUILT(); }

void UIPetHawk::OnSkillDamage() { NOT_BUILT(); }

DESCRIBE(UIPetSnake, UIQelPet) {}

void UIPetSnake::AttackDelegate() { NOT_BUILT(); }

void UIPetSnake::PlayStartSkillEffect() { NOT_BUILT(); }

void UIPetSnake::OnSkillDamage() { NOT_BUILT(); }

DESCRIBE(UIPetWolf, UIQelPet) {}

void UIPetWolf::AttackDelegate() { NOT_BUILT(); }

void UIPetWolf::PlayStartSkillEffect() { NOT_BUILT(); }

void UIPetWolf::OnSkillDamage() { NOT_BUILT(); }

}  // namespace QelPet
