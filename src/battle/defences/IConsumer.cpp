#include "battle/defences/IConsumer.h"

DESCRIBE(IConsumer) {}

// Single precision, as the server reckons it too.
int IConsumer::PriceOf(int left, int full, int price) {
  if (full < 1) return 0;
  const float missing = 1 - static_cast<float>(left) / static_cast<float>(full);
  return num::toInt(missing * static_cast<float>(price));
}
