#pragma once

#include "battle/magic/QELMagic.h"

class MagicEarthquake : public QELMagic {
 public:
  DESCRIBED(MagicEarthquake)
};
