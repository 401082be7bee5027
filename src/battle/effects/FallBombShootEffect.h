#pragma once

#include "battle/effects/QELShootEffectBase.h"
#include "engine/object/Component.h"

class FallBombShootEffect : public QELShootEffectBase {
 public:
  DESCRIBED(FallBombShootEffect)
};

class FallObjectEffect : public Component {
 public:
  DESCRIBED(FallObjectEffect)
};
