#pragma once

#include "battle/defences/Defence.h"
#include "battle/defences/IConsumer.h"

class HellTower : public Defence, public IConsumer {
 public:
  DESCRIBED(HellTower)
};
