#pragma once

#include "battle/effects/QELShootEffectBase.h"

class ProjectileShootEffect : public QELShootEffectBase {
 public:
  DESCRIBED(ProjectileShootEffect)
};
