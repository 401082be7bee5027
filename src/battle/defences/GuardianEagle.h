#pragma once

#include "battle/defences/IConsumer.h"
#include "battle/defences/RotateDefence.h"

class GuardianEagle : public RotateDefence, public IConsumer {
 public:
  DESCRIBED(GuardianEagle)
};
