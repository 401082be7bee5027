#pragma once

#include "battle/effects/QELShootEffectBase.h"

class ProjectileShootEffectV2 : public QELShootEffectBase {
 public:
  DESCRIBED(ProjectileShootEffectV2)
};

class ProjectileShootEffectV3 : public QELShootEffectBase {
 public:
  DESCRIBED(ProjectileShootEffectV3)
};

class ProjectileShootEffectV4 : public QELShootEffectBase {
 public:
  DESCRIBED(ProjectileShootEffectV4)
};

class QELShootEffect2D : public QELShootEffectBase {
 public:
  DESCRIBED(QELShootEffect2D)
};
