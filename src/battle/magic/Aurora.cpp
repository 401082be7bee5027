#include "battle/magic/Aurora.h"

DESCRIBE(Aurora, QELSkill) { PARTS(ballPrefab); }

void Aurora::Init(Hero* /*hero*/) { NOT_BUILT(); }

void Aurora::InitWithPredefinedData() { NOT_BUILT(); }

void Aurora::Trigger() { NOT_BUILT(); }

void Aurora::TriggerCheck() { NOT_BUILT(); }

DESCRIBE(AuroraBall, Component) { PARTS(trail); }

void AuroraBall::Init(Hero* /*hero*/, const Aurora& /*skill*/) { NOT_BUILT(); }

void AuroraBall::onStep() { NOT_BUILT(); }

void AuroraBall::onLateFrame() { NOT_BUILT(); }

DESCRIBE(Shockwave_01, QELSkill) { PARTS(ballPrefab); }

void Shockwave_01::Init(Hero* /*hero*/) { NOT_BUILT(); }

void Shockwave_01::InitWithPredefinedData() { NOT_BUILT(); }

void Shockwave_01::Trigger() { NOT_BUILT(); }

void Shockwave_01::TriggerCheck() { NOT_BUILT(); }

DESCRIBE(ShockwaveBall, Component) { PARTS(trail); }

void ShockwaveBall::Init(Hero* /*hero*/, const Shockwave_01& /*skill*/) { NOT_BUILT(); }

void ShockwaveBall::onStep() { NOT_BUILT(); }

void ShockwaveBall::onLateFrame() { NOT_BUILT(); }
