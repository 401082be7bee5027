/*
 * Sets up four heroes, of whom Athena and Cleopatra shoot while Crassus and Crixus fight hand to
 * hand. Hero::Init must run first, since InitAttack needs the hero's values to be known.
 */
#include "battle/units/Athena.h"

#include "battle/magic/Aurora.h"
#include "battle/magic/FlashStorm.h"
#include "battle/units/AttackComponent.h"

using AttackType = AttackComponent::AttackType;

DESCRIBE(Athena, Hero) {}

void Athena::Init(const std::shared_ptr<ObjectData>& data) {
  Hero::Init(data);
  InitAttack(AttackType::Shoot);
  // Stays empty if the skill is of another kind, as the cast in Cleopatra does.
  mAurora = dynamic_cast<Aurora*>(mSkill.get());
  RestLonger();
}

DESCRIBE(Cleopatra, Hero) {}

void Cleopatra::Init(const std::shared_ptr<ObjectData>& data) {
  Hero::Init(data);
  InitAttack(AttackType::Shoot);
  mAurora = dynamic_cast<FlashStorm*>(mSkill.get());
  RestLonger();
}

DESCRIBE(Crassus, Hero) {}

void Crassus::Init(const std::shared_ptr<ObjectData>& data) {
  Hero::Init(data);
  InitAttack(AttackType::Fight);
  RestLonger();
}

DESCRIBE(Crixus, Hero) {}

void Crixus::Init(const std::shared_ptr<ObjectData>& data) {
  Hero::Init(data);
  InitAttack(AttackType::Fight);
  RestLonger();
}
