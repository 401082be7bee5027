/*
 * Reckons gem prices from tables and numbers alone. Amounts are priced on a line, a curve or
 * between points, bag room and challenges by what was bought before, and the results pass through
 * wholeGems, which caps them at `unpayable`.
 */
#include "game/rules/Prices.h"

namespace rules {

DESCRIBE(BagSettings) {
  FIELDS(defaultCapacity, maxCapacity, cellGem, firstGem, unlockCells, unitCountDown);
}

// Infinity and NaN fail the comparison too, so a division by zero ends as `unpayable` and is not
// converted to int.
int wholeGems(double gems) { return gems < unpayable ? num::toInt(gems) : unpayable; }

// Up to `mass` on a line, above it on a curve.
int gemsForGoldOrFood(const Conf::PowerConf& prices, float townFactor, int number) {
  const auto n = static_cast<float>(number);
  const float gems = prices.mass > n
                         ? n / prices.amount
                         : num::pow(num::pow(n, prices.factor1) / prices.div1 - prices.amount2 * n,
                                    prices.factor2 / prices.div2) -
                               prices.rmMass;
  // Rounds up first, then makes whole gems once before the town factor and once after it; merging
  // these steps would change prices.
  return wholeGems(townFactor * wholeGems(prices.main_coefficient * std::ceil(gems)));
}

// Between its points, and beyond the last one.
int gemsForIron(const Conf::IronConf& prices, int number) {
  const auto& points = prices.ironToDiamondDefs;
  if (points.empty()) return unpayable;
  // The last point and its rate hold for amounts at or beyond it, for which the loop does not run.
  const Conf::IronToDiamondConf* base = points.back().get();
  auto ironPerGem = static_cast<float>(prices.maxDiamondValueT);
  for (std::size_t i = 1; i < points.size() && number < base->baseIron; ++i) {
    const Conf::IronToDiamondConf &from = *points[i - 1], &to = *points[i];
    if (number < from.baseIron || number >= to.baseIron) continue;
    base = &from;
    // With points at 100 iron for 1 gem and 1000 iron for 10, a gem stands for 100 iron; 550 iron
    // then cost 450 / 100 + 1 = 5.5, rounded up to 6.
    ironPerGem = float(to.baseIron - from.baseIron) / (to.baseDiamond - from.baseDiamond);
    break;
  }
  return wholeGems(std::ceil((number - base->baseIron) / ironPerGem + base->baseDiamond));
}

int withFactor(int gems, float factor) { return wholeGems(factor * static_cast<float>(gems)); }

int priceOfBagRoom(const BagSettings& bag, int capacity, float factor) {
  // With the default settings and factor 1, room for 5 cells counts 0 purchases and costs 1 gem,
  // 10 cells cost 50 and 15 cost 100.
  const int bought = (capacity - bag.defaultCapacity) / bag.boughtCells();
  return withFactor(bought < 1 ? bag.firstGem : bag.cellGem * bought, factor);
}

std::optional<int> priceOfChallenge(std::span<const int> prices, int bought, float factor) {
  // `bought` counts earlier purchases, so it is also the index of the next price.
  if (bought < 0 || bought >= std::ssize(prices)) return {};
  return withFactor(prices[bought], factor);
}

}  // namespace rules
