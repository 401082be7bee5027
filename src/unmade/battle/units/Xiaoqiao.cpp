/*
 * Sets up a hero who shoots. Hero::Init goes first; then the skill is kept as a Shockwave_01, or
 * as null if it is another.
 */
#include "unmade/battle/units/Xiaoqiao.h"

#include "battle/units/AttackComponent.h"
#include "unmade/battle/magic/Shockwave_01.h"

DESCRIBE(Xiaoqiao, Hero) {}

void Xiaoqiao::Init(const std::shared_ptr<ObjectData>& data) {
  Hero::Init(data);
  InitAttack(AttackComponent::AttackType::Shoot);
  mAurora = dynamic_cast<Shockwave_01*>(mSkill.get());
  RestLonger();
}
