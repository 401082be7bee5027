#pragma once

#include "battle/magic/QELMagic.h"

class MagicHeal : public QELMagic {
 public:
  DESCRIBED(MagicHeal)
};
