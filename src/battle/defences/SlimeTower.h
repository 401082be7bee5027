#pragma once

#include "battle/defences/Defence.h"
#include "battle/defences/IConsumer.h"

class SlimeTower : public Defence, public IConsumer {
 public:
  enum class BuildingSk : int {};
  DESCRIBED(SlimeTower)
};
