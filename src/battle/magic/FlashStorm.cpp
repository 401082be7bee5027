#include "battle/magic/FlashStorm.h"

DESCRIBE(FlashStorm, QELSkill) {}

void FlashStorm::Init(Hero* /*hero*/) { NOT_BUILT(); }

void FlashStorm::InitWithPredefinedData() { NOT_BUILT(); }

void FlashStorm::Trigger() { NOT_BUILT(); }

void FlashStorm::onStep() { NOT_BUILT(); }

void FlashStorm::TriggerCheck() { NOT_BUILT(); }

void FlashStorm::Strike(Vec3 /*pos*/) { NOT_BUILT(); }

void FlashStorm::AreaDamage(Vec3 /*pos*/) { NOT_BUILT(); }

DESCRIBE(QelThunderstrike, QELSkill) {}

void QelThunderstrike::Init(Hero* /*hero*/) { NOT_BUILT(); }

void QelThunderstrike::InitWithPredefinedData() { NOT_BUILT(); }

void QelThunderstrike::Trigger() { NOT_BUILT(); }

void QelThunderstrike::onStep() { NOT_BUILT(); }

void QelThunderstrike::TriggerCheck() { NOT_BUILT(); }

void QelThunderstrike::StopAttack() { NOT_BUILT(); }

DESCRIBE_ENUM(QelThunderstrike::SkillSK) { MEMBERS(Idle, Attacking, Done); }
