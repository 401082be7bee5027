#include "battle/magic/MagicLighting.h"

DESCRIBE(MagicLighting, QELMagic) { PART(attackRanageBG, "AttackRangeRoot"); }

int MagicLighting::UsedCount() { NOT_BUILT(); }

void MagicLighting::ResetData() { NOT_BUILT(); }

void MagicLighting::onWake() { NOT_BUILT(); }

void MagicLighting::InitWithPredefinedData() { NOT_BUILT(); }

void MagicLighting::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void MagicLighting::onStep() { NOT_BUILT(); }

int MagicLighting::CalculateDamage(Vec3 /*hitPos*/, QELObject* /*target*/) const { NOT_BUILT(); }
