#pragma once

#include "battle/magic/QELMagic.h"

class MagicLighting : public QELMagic {
 public:
  DESCRIBED(MagicLighting)
};
