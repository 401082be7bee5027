#include "battle/magic/QELSkill.h"

DESCRIBE(QELSkill, Component) { PARTS(mTriggerTime); }

void QELSkill::Init(Hero* /*hero*/) { NOT_BUILT(); }

void QELSkill::onStep() { NOT_BUILT(); }

void QELSkill::SkillStart() { NOT_BUILT(); }

void QELSkill::SkillOver() { NOT_BUILT(); }

void QELSkill::DelParticle(const std::shared_ptr<SkillEvent>& /*evt*/) { NOT_BUILT(); }

void QELSkill::ConfirmTrigger() { NOT_BUILT(); }

void QELSkill::Reset() { NOT_BUILT(); }

int QELSkill::SkillLevel() const { NOT_BUILT(); }

void QELSkill::RunTriggerCheck(int /*probability*/) { NOT_BUILT(); }
