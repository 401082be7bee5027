#pragma once

#include "battle/effects/QELShootEffectBase.h"
#include "battle/magic/QELSkill.h"

class Stonebowler : public QELSkill {
 public:
  DESCRIBED(Stonebowler)
};

class StonebowlerShoot : public QELShootEffectBase {
 public:
  DESCRIBED(StonebowlerShoot)
};
