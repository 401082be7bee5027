// What things cost in gems, where the game shows a price and the server program takes it. Both call
// these: plain functions of numbers and of what both read, without the game's world. Each rounding
// is part of the rule, and where a list of prices ends, buying ends.
#pragma once

#include <span>

#include "config/modes/FormulaConf.h"

namespace rules {

// What no player can pay, though several such prices can still be added up. A table that is missing
// or divides by zero must not make things free.
constexpr int unpayable = 500'000'000;
int wholeGems(double gems);

// Gold and food may be dearer for some town centers.
int gemsForGoldOrFood(const Conf::PowerConf& prices, float townFactor, int number);
int gemsForIron(const Conf::IronConf& prices, int number);

// Most other prices rise with the `main_coefficient` of gold and food.
int withFactor(int gems, float factor);

// Of the bag: assets/data/ItemAssets.json.
struct BagSettings {
  int defaultCapacity = 5, maxCapacity = 200;
  int cellGem = 50, firstGem = 1;  // the price of cells
  int unlockCells = 5;             // bought at once, see boughtCells()
  int unitCountDown = 7200;        // seconds of waiting for each item taken apart

  int boughtCells() const { return unlockCells < 1 ? 5 : unlockCells; }
  DESCRIBED(BagSettings)
};
// More cells, for a bag that has as many: a first gem, then ever more.
int priceOfBagRoom(const BagSettings& bag, int capacity, float factor);

// One more challenge of the day for all members of an alliance, which has bought some today. None
// when it can buy no more.
std::optional<int> priceOfChallenge(std::span<const int> prices, int bought, float factor);

}  // namespace rules
