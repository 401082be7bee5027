/*
 * Prices a refill by the missing share of the stock and writes new shot counts to the record.
 */
#include "battle/defences/IConsumer.h"

#include "game/buildings/QELBuilding.h"

DESCRIBE(IConsumer) {}

// Single precision, as the server reckons it too.
int IConsumer::NeedCost() const {
  // Avoids a division by zero when no stock is set. With 5 of 20 shots left and a cost of 1000,
  // 0.75 is missing and the price is 750.
  if (full_ < 1) return 0;
  const float missing = 1 - static_cast<float>(ActiveTimesLeft()) / static_cast<float>(full_);
  return num::toInt(missing * static_cast<float>(cost_));
}

void IConsumer::Keep(int shots) {
  *left_ = shots;
  // Casts across to the building side of the same object, and throws if the consumer is not a
  // QELBuilding as well.
  dynamic_cast<QELBuilding&>(*this).Dirty(true);
}
