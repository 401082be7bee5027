/*
 * Draws evenly spread whole numbers from one generator that all callers share, and builds its
 * ranges and fractions on them.
 */
#include "engine/lang/Random.h"

#include <random>

#include "engine/lang/Number.h"
#include "engine/lang/Static.h"

namespace {

Static<std::mt19937_64> generator_;

// A whole number from 0 to `count` - 1, each equally likely.
std::uint64_t draw(std::uint64_t count) {
  // This is 2^64 % count. Numbers below it are drawn again, so that equally many are left for each
  // result: for 10 it is 6.
  const std::uint64_t unfair = (0 - count) % count;
  std::uint64_t number = 0;
  do number = (*generator_)();
  while (number < unfair);
  return number % count;
}

}  // namespace

void Random::seed(std::uint64_t seed) { generator_->seed(seed); }

int Random::between(int first, int last) {
  if (last <= first) return first;
  return static_cast<int>(first + static_cast<std::int64_t>(draw(std::int64_t{last} - first + 1)));
}
int Random::below(int first, int end) { return end > first ? between(first, end - 1) : first; }
// A float holds 24 bits exactly, so the quotient never rounds up to 1.
float Random::part() { return static_cast<float>(draw(1 << 24)) / (1 << 24); }
float Random::share() { return static_cast<float>(draw((1 << 24) + 1)) / (1 << 24); }
float Random::between(float low, float high) { return num::lerp(low, high, share()); }
