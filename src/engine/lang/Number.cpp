// The curves are computed in double precision from +, -, *, / and square roots only, which every
// processor rounds alike, and then cut to single precision.
#include "engine/lang/Number.h"

#include <cmath>
#include <limits>

#include "engine/lang/Log.h"

namespace num {

namespace {

// Cuts toward zero, since the range is tested before the cast: casting a double that does not fit
// is undefined in C++.
template <class Whole>
Whole toWhole(double value) {
  constexpr double low = static_cast<double>(std::numeric_limits<Whole>::min());
  // Taken from low because the greatest 64-bit number has no exact double, while this power of two
  // does.
  constexpr double high = -low;  // one above the greatest
  if (value >= low && value < high) return static_cast<Whole>(value);
  // A 32-bit value such as -2147483648.5 is below low yet cuts to the least number, so it needs no
  // warning.
  if (sizeof(Whole) == 4 && value > low - 1 && value < low)
    return std::numeric_limits<Whole>::min();
  Log::warning("number {} does not fit a whole number of {} bits", value, sizeof(Whole) * 8);
  if (std::isnan(value)) return 0;
  return value < 0 ? std::numeric_limits<Whole>::min() : std::numeric_limits<Whole>::max();
}

constexpr double exactPi = 3.14159265358979323846;

// Sine of an angle from -pi/4 to pi/4.
double smallSin(double x) {
  const double s = x * x;
  // Taylor series up to x^13, nested from the inside out. Regrouping the terms may change the last
  // digits of the result.
  return x * (1 + s * (-1.0 / 6 +
                       s * (1.0 / 120 + s * (-1.0 / 5040 + s * (1.0 / 362880 +
                                                                s * (-1.0 / 39916800 +
                                                                     s * (1.0 / 6227020800.0)))))));
}
double smallCos(double x) {
  const double s = x * x;
  return 1 + s * (-0.5 + s * (1.0 / 24 + s * (-1.0 / 720 +
                                              s * (1.0 / 40320 + s * (-1.0 / 3628800 +
                                                                      s * (1.0 / 479001600.0))))));
}

// Sine of the angle plus that many quarter turns.
double turned(double angle, int quarters) {
  if (!std::isfinite(angle)) return std::numeric_limits<double>::quiet_NaN();
  const double turns = std::nearbyint(angle / (exactPi / 2));
  // A quarter turn in two parts: the first has so few digits that its product is exact.
  const double rest = angle - turns * 1.57079632673412561417 - turns * 6.07710050650619224932e-11;
  // fmod keeps the sign and brings turns within -3..3 before the cast; adding 8 makes the sum
  // positive. The cosine of pi has turns 2 and quarters 1, so quadrant 3: smallCos(0) is 1,
  // negated to -1.
  const int quadrant = (static_cast<int>(std::fmod(turns, 4.0)) + quarters + 8) % 4;
  const double value = quadrant % 2 == 0 ? smallSin(rest) : smallCos(rest);
  return quadrant < 2 ? value : -value;
}

double arcTangent(double x) {  // of x >= 0
  // Recurses once at most, as 1 / x is then below 1.
  if (x > 1) return exactPi / 2 - arcTangent(1 / x);
  // Two halvings bring the argument below 0.2, where the series is short.
  int halvings = 0;
  while (x > 0.2) {
    // The tangent of half the angle. The worst case, 1, goes to 0.414 and then 0.199.
    x = x / (1 + std::sqrt(1 + x * x));
    ++halvings;
  }
  const double s = x * x;
  double sum = 0;
  // Sums 1 - s/3 + s^2/5 and so on from the smallest term, with plus where n % 4 is 1.
  for (int n = 25; n >= 1; n -= 2) sum = (n % 4 == 1 ? 1.0 : -1.0) / n + s * sum;
  return x * sum * (1 << halvings);
}

double arcTangent2(double y, double x) {
  if (std::isnan(x) || std::isnan(y)) return std::numeric_limits<double>::quiet_NaN();
  if (x == 0 && y == 0) return std::signbit(x) ? std::copysign(exactPi, y) : y;
  // Infinity over infinity would be not a number, so ones stand in and give the diagonals.
  if (std::isinf(x) && std::isinf(y)) return arcTangent2(std::copysign(1, y), std::copysign(1, x));
  const double angle = x == 0 ? exactPi / 2 : arcTangent(std::fabs(y / x));
  // The angle so far ignores both signs: y = -1, x = -1 gives pi/4, then 3pi/4, then -3pi/4.
  return std::copysign(x < 0 ? exactPi - angle : angle, y);
}

double logarithm(double x) {  // natural, of a finite x > 0
  int exponent = 0;
  double m = std::frexp(x, &exponent);
  // Keeps m between about 0.707 and 1.414, so t stays within 0.172 of zero and the series
  // converges fast. For 8, frexp gives 0.5 and 4, which become 1 and 3.
  if (m < 0.70710678118654752) {
    m *= 2;
    --exponent;
  }
  const double t = (m - 1) / (m + 1), s = t * t;
  double sum = 0;
  for (int n = 21; n >= 1; n -= 2) sum = 1.0 / n + s * sum;
  return 2 * t * sum + exponent * 0.69314718055994530942;
}

double exponential(double x) {
  // Both limits lie just outside what a double can hold, and they keep twos small enough for an
  // int.
  if (x > 710) return std::numeric_limits<double>::infinity();
  if (x < -746) return 0;
  const double twos = std::nearbyint(x / 0.69314718055994530942);
  const double rest = x - twos * 0.69314718055994530942;
  double sum = 1;
  // The Taylor series of the rest, which is at most about 0.35 either way; ldexp then multiplies
  // by the power of two.
  for (int n = 16; n >= 1; --n) sum = 1 + rest / n * sum;
  return std::ldexp(sum, static_cast<int>(twos));
}

}  // namespace

int toInt(double value) { return toWhole<int>(value); }
std::int64_t toInt64(double value) { return toWhole<std::int64_t>(value); }
// nearbyint follows the current rounding mode; halves go to even only under the default one.
int round(double value) { return toInt(std::nearbyint(value)); }

float sin(float angle) { return static_cast<float>(turned(angle, 0)); }
float cos(float angle) { return static_cast<float>(turned(angle, 1)); }
float atan2(float y, float x) { return static_cast<float>(arcTangent2(y, x)); }

float acos(float value) {
  const double x = value;
  if (x >= 1) return x > 1 ? std::numeric_limits<float>::quiet_NaN() : 0.0f;
  if (x <= -1) return x < -1 ? std::numeric_limits<float>::quiet_NaN() : pi;
  // The angle of the point on the unit circle at x. The factored form keeps digits near 1 and -1
  // that 1 - x * x would lose.
  return static_cast<float>(arcTangent2(std::sqrt((1 - x) * (1 + x)), x));
}

float pow(float base, float exponent) {
  // Comes before the test for not a number, so a zero exponent or a base of 1 gives 1 whatever the
  // other is.
  if (exponent == 0 || base == 1) return 1;
  if (std::isnan(base) || std::isnan(exponent)) return std::numeric_limits<float>::quiet_NaN();
  const bool whole = std::nearbyint(exponent) == exponent;
  // An infinite exponent counts as odd here, but returns before this is used.
  const bool odd = whole && std::fmod(exponent, 2.0f) != 0;
  if (base == 0 || std::isinf(base) || std::isinf(exponent))
    return std::pow(base, exponent);  // exact
  if (base < 0 && !whole) return std::numeric_limits<float>::quiet_NaN();
  if (whole && std::fabs(exponent) <= 32) {  // whole powers come out exact wherever they fit
    double product = 1;
    for (int i = 0; i < static_cast<int>(std::fabs(exponent)); ++i) product *= base;
    return static_cast<float>(exponent < 0 ? 1 / product : product);
  }
  // The logarithm needs a positive number, so the sign is put back afterwards; a negative base has
  // a whole exponent by now.
  const double size = exponential(exponent * logarithm(std::fabs(static_cast<double>(base))));
  return static_cast<float>(base < 0 && odd ? -size : size);
}

}  // namespace num
