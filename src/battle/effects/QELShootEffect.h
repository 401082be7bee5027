/*
 * Declares a kind of QELShootEffectBase that adds only its description.
 */
#pragma once

#include "battle/effects/QELShootEffectBase.h"

class QELShootEffect : public QELShootEffectBase {
 public:
  DESCRIBED(QELShootEffect)
};
