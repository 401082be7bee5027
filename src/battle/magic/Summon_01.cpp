#include "battle/magic/Summon_01.h"

DESCRIBE(Summon_01, QELSkill) {}

void Summon_01::Init(Hero* /*hero*/) { NOT_BUILT(); }

void Summon_01::InitWithPredefinedData() { NOT_BUILT(); }

void Summon_01::onStep() { NOT_BUILT(); }

void Summon_01::CallRandomArmy() { NOT_BUILT(); }

DESCRIBE_ENUM(Summon_01::SummonSk) { MEMBERS(None, Skill, Summon, Done); }

DESCRIBE(SupportCall, QELSkill) {}

void SupportCall::Init(Hero* /*hero*/) { NOT_BUILT(); }

void SupportCall::InitWithPredefinedData() { NOT_BUILT(); }

void SupportCall::CallRandomArmy() { NOT_BUILT(); }
