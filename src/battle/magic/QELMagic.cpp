#include "battle/magic/QELMagic.h"

DESCRIBE(QELMagic, QELObject) {}

void QELMagic::onWake() { NOT_BUILT(); }

void QELMagic::onDestroy() { NOT_BUILT(); }

void QELMagic::InitWithPredefinedData() { NOT_BUILT(); }

void QELMagic::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

Vec3 QELMagic::GetAttackPosition(QELObject* /*attacker*/, const MapPos& /*start*/) { NOT_BUILT(); }

void QELMagic::playRangeAnima() { NOT_BUILT(); }

void QELMagic::SelfDestory() { NOT_BUILT(); }

void QELMagic::ClearParticleEffects() { NOT_BUILT(); }
