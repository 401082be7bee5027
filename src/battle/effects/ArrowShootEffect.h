/*
 * Declares a shoot effect that adds only its description.
 */
#pragma once

#include "battle/effects/QELShootEffectBase.h"

enum class _ShootEffectType : int {};

class ArrowShootEffect : public QELShootEffectBase {
 public:
  DESCRIBED(ArrowShootEffect)
};
