#include "battle/magic/MagicEarthquake.h"

DESCRIBE(MagicEarthquake, QELMagic) { PART(attackRanageBG, "AttackRangeRoot"); }

int MagicEarthquake::UsedCount() { NOT_BUILT(); }

void MagicEarthquake::ResetData() { NOT_BUILT(); }

void MagicEarthquake::onWake() { NOT_BUILT(); }

void MagicEarthquake::InitWithPredefinedData() { NOT_BUILT(); }

void MagicEarthquake::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void MagicEarthquake::onStep() { NOT_BUILT(); }

int MagicEarthquake::CalculateDamage(Vec3 /*hitPos*/, QELObject* /*target*/) const { NOT_BUILT(); }
