/*
 * Sets up a hero who fights hand to hand and keeps his skill as a Whirlwind_01, or null if it is
 * another. While events are recorded, StateDestory does nothing.
 */
#include "unmade/battle/units/Zhangfei.h"

#include "battle/magic/Whirlwind.h"
#include "battle/units/AttackComponent.h"

DESCRIBE(Zhangfei, Hero) {}

void Zhangfei::Init(const std::shared_ptr<ObjectData>& data) {
  Hero::Init(data);
  InitAttack(AttackComponent::AttackType::Fight);
  mWhirlwind = dynamic_cast<Whirlwind_01*>(mSkill.get());
}

void Zhangfei::StateDestory(int senderID) {
  if (!InRecordEventMode()) Hero::StateDestory(senderID);
}
