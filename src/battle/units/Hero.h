#pragma once

#include "battle/units/Army.h"
#include "core/QelObserverProxy.h"

struct Hero_ISlave;

class Hero : public Army, public Gof::IQelObserver {
 public:
  enum class NewStateSk : int {};
  using ISlave = Hero_ISlave;
  DESCRIBED(Hero)
};

struct Hero_ISlave {
  virtual ~Hero_ISlave() = default;
  DESCRIBED(Hero_ISlave)
};
