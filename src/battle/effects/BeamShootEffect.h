#pragma once

#include "battle/effects/QELShootEffectBase.h"

class BeamShootEffect : public QELShootEffectBase {
 public:
  DESCRIBED(BeamShootEffect)
};
