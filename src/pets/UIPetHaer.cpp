/*
 * Describes seven more pet species classes and defines their attack and skill hooks. All of them
 * build directly on UIQelPet and list no fields or parts of their own. Every one has its own
 * OnSkillDamage and AttackDelegate, and Haer, Sairen, Titan and Virgo also have
 * PlayStartSkillEffect here. Method bodies consist of NOT_BUILT().
 */
#include "pets/UIPetHaer.h"

namespace QelPet {

DESCRIBE(UIPetAquarius, UIQelPet) {}

void UIPetAquarius::OnSkillDamage() { NOT_BUILT(); }

// Replaces UIQelPet::AttackDelegate for this species. The base version does not run as well unless
// it is called by its qualified name.
void UIPetAquarius::AttackDelegate() { NOT_BUILT(); }

DESCRIBE(UIPetDragonBaby, UIQelPet) {}

void UIPetDragonBaby::OnSkillDamage() { NOT_BUILT(); }

void UIPetDragonBaby::AttackDelegate() { NOT_BUILT(); }

DESCRIBE(UIPetHaer, UIQelPet) {}

void UIPetHaer::PlayStartSkillEffect() { NOT_BUILT(); }

void UIPetHaer::OnSkillDamage() { NOT_BUILT(); }

void UIPetHaer::AttackDelegate() { NOT_BUILT(); }

DESCRIBE(UIPetKalv, UIQelPet) {}

void UIPetKalv::OnSkillDamage() { NOT_BUILT(); }

void UIPetKalv::AttackDelegate() { NOT_BUILT(); }

DESCRIBE(UIPetSairen, UIQelPet) {}

void UIPetSairen::PlayStartSkillEffect() { NOT_BUILT(); }

void UIPetSairen::OnSkillDamage() { NOT_BUILT(); }

void UIPetSairen::AttackDelegate() { NOT_BUILT(); }

DESCRIBE(UIPetTitan, UIQelPet) {}

void UIPetTitan::PlayStartSkillEffect() { NOT_BUILT(); }

void UIPetTitan::OnSkillDamage() { NOT_BUILT(); }

void UIPetTitan::AttackDelegate() { NOT_BUILT(); }

DESCRIBE(UIPetVirgo, UIQelPet) {}

void UIPetVirgo::PlayStartSkillEffect() { NOT_BUILT(); }

void UIPetVirgo::OnSkillDamage() { NOT_BUILT(); }

void UIPetVirgo::AttackDelegate() { NOT_BUILT(); }

}  // namespace QelPet
