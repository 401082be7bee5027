/*
 * Sets up a hero who fights hand to hand and keeps his skill as a Whirlwind, or null if it is
 * another kind.
 */
#include "battle/units/Centurion.h"

#include "battle/magic/Whirlwind.h"
#include "battle/units/AttackComponent.h"

DESCRIBE(Centurion, Hero) {}

void Centurion::Init(const std::shared_ptr<ObjectData>& data) {
  Hero::Init(data);
  InitAttack(AttackComponent::AttackType::Fight);
  mWhirlwind = dynamic_cast<Whirlwind*>(mSkill.get());
}

void Centurion::StateDestory(int senderID) {
  if (!InRecordEventMode()) Hero::StateDestory(senderID);
}
