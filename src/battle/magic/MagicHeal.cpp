#include "battle/magic/MagicHeal.h"

DESCRIBE(MagicHeal, QELMagic) {}

void MagicHeal::onWake() { NOT_BUILT(); }

void MagicHeal::InitWithPredefinedData() { NOT_BUILT(); }

void MagicHeal::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void MagicHeal::onStep() { NOT_BUILT(); }
