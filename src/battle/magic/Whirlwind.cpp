#include "battle/magic/Whirlwind.h"

DESCRIBE(Whirlwind, QELSkill) {}

void Whirlwind::Init(Hero* /*hero*/) { NOT_BUILT(); }

void Whirlwind::InitWithPredefinedData() { NOT_BUILT(); }

void Whirlwind::Trigger() { NOT_BUILT(); }

void Whirlwind::TriggerCheck() { NOT_BUILT(); }

DESCRIBE(Whirlwind_01, QELSkill) {}

void Whirlwind_01::Init(Hero* /*hero*/) { NOT_BUILT(); }

void Whirlwind_01::InitWithPredefinedData() { NOT_BUILT(); }

void Whirlwind_01::Trigger() { NOT_BUILT(); }

void Whirlwind_01::onStep() { NOT_BUILT(); }

void Whirlwind_01::TriggerCheck() { NOT_BUILT(); }

DESCRIBE(Whirlwind_02, QELSkill) {}

void Whirlwind_02::Init(Hero* /*hero*/) { NOT_BUILT(); }

void Whirlwind_02::InitWithPredefinedData() { NOT_BUILT(); }

void Whirlwind_02::Trigger() { NOT_BUILT(); }

void Whirlwind_02::onStep() { NOT_BUILT(); }

void Whirlwind_02::TriggerCheck() { NOT_BUILT(); }
