#pragma once

#include "battle/magic/QELSkill.h"
#include "engine/object/Component.h"

class Aurora : public QELSkill {
 public:
  DESCRIBED(Aurora)
};

class AuroraBall : public Component {
 public:
  DESCRIBED(AuroraBall)
};

class ShockwaveBall : public Component {
 public:
  DESCRIBED(ShockwaveBall)
};

class Shockwave_01 : public QELSkill {
 public:
  DESCRIBED(Shockwave_01)
};
