#include "battle/units/Tauren.h"

#include "engine/time/Routine.h"

DESCRIBE(Tauren, Army) { PARTS(mScaleRoot); }

void Tauren::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void Tauren::CheakDeath(AttackMsg* /*message*/) { NOT_BUILT(); }

void Tauren::Reborn() { NOT_BUILT(); }

Routine Tauren::StartReborn() { NOT_BUILT(); }
