// Towers with a stock of shots that each attack uses up and that the home base refills for a price.
#pragma once

#include "game/player/Resource.h"

struct IConsumer {
  virtual ~IConsumer() = default;
  virtual Resource ReloadResType() const = 0;
  virtual int NeedCost() const = 0;  // of filling it up now
  virtual int ActiveTimesLeft() const = 0;
  virtual int ActiveTimes() const = 0;  // shots of a full stock
  virtual void Reload() = 0;
  virtual int ReloadCost() const = 0;  // of a full stock at this level, the next and the highest
  virtual int ReloadCostNext() const = 0;
  virtual int ReloadCostMax() const = 0;

 protected:
  static int PriceOf(int left, int full, int price);  // of what is missing
  DESCRIBED(IConsumer)
};
