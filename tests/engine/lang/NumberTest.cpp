/*
 * Checks the engine's own arithmetic: sines and powers, rounding, random numbers and turns in
 * space. The curves are held against the standard library, worked out in double and cut to float,
 * and may miss by one neighbouring float. The rest is held against small tables, bounds, repeated
 * seeds and angles taken there and back.
 */
#include <gtest/gtest.h>

#include "engine/reflect/Type.h"

namespace {

// The number of floats that lie between two of them.
std::int64_t floatsBetween(float a, float b) {
  // Two NaNs count as equal. One NaN beside a number is put so far off that no tolerance used here
  // lets it pass.
  if (std::isnan(a) || std::isnan(b)) return std::isnan(a) == std::isnan(b) ? 0 : 1 << 30;
  const auto place = [](float value) {
    std::int32_t bits = 0;
    std::memcpy(&bits, &value, sizeof(bits));
    // Read as whole numbers, the bits of positive floats rise with their value. Negative ones are
    // mirrored below zero, so the count runs on through it, and -0 and 0 share place 0.
    return bits < 0 ? -std::int64_t{bits & 0x7FFFFFFF} : std::int64_t{bits};
  };
  return std::abs(place(a) - place(b));
}

// Numbers of all sizes up to a limit, and both signs.
std::vector<float> numbers(float limit) {
  std::vector<float> all{0.0f, -0.0f, 1, -1, 0.5f, limit, -limit};
  // Growing by a factor reaches the tiny numbers that the even steps below would jump over.
  for (float size = 1e-20f; size < limit; size *= 1.37f) {
    all.push_back(size);
    all.push_back(-size);
  }
  for (int i = -2000; i <= 2000; ++i) all.push_back(static_cast<float>(i) * limit / 2000);
  return all;
}

}  // namespace

TEST(Numbers, CurvesAgreeWithTheLibraryToTheLastDigit) {
  for (const float x : numbers(1e6f)) {
    EXPECT_LE(floatsBetween(num::sin(x), static_cast<float>(std::sin(double{x}))), 1) << x;
    EXPECT_LE(floatsBetween(num::cos(x), static_cast<float>(std::cos(double{x}))), 1) << x;
  }
  for (const float x : numbers(1)) {
    EXPECT_LE(floatsBetween(num::acos(x), static_cast<float>(std::acos(double{x}))), 1) << x;
  }
  for (const float x : numbers(100)) {
    for (const float y : {0.0f, -0.0f, 1.0f, -3.0f, 1e-10f, 1e30f, x, -x}) {
      EXPECT_LE(
          floatsBetween(num::atan2(y, x), static_cast<float>(std::atan2(double{y}, double{x}))), 1)
          << y << " " << x;
    }
    for (const float power : {0.0f, 1.0f, 2.0f, -1.0f, 0.5f, 3.7f, -2.2f, 33.0f, 0.001f, 120.5f}) {
      EXPECT_LE(
          floatsBetween(num::pow(x, power), static_cast<float>(std::pow(double{x}, double{power}))),
          1)
          << x << " to the power " << power;
    }
  }
  const float infinite = std::numeric_limits<float>::infinity(), none = std::nanf("");
  EXPECT_TRUE(std::isnan(num::sin(infinite)) && std::isnan(num::acos(1.1f)));
  for (const float x : {infinite, -infinite, none, 0.0f, -0.0f, 1.0f, -2.0f}) {
    for (const float y : {infinite, -infinite, none, 0.0f, 3.0f, -3.0f}) {
      // At the edges nothing may differ at all. Some answers surprise: 1 to the power NaN is 1,
      // and so is NaN to the power 0.
      EXPECT_EQ(floatsBetween(num::atan2(y, x), std::atan2(y, x)), 0) << y << " " << x;
      EXPECT_EQ(floatsBetween(num::pow(x, y), std::pow(x, y)), 0) << x << " " << y;
    }
  }
}

TEST(Numbers, BecomeWholeByTheGamesRules) {
  const struct {
    double value;
    int cut, nearest;
  } cases[] = {{2.5, 2, 2},
               {3.5, 3, 4},
               {-2.5, -2, -2},
               {-0.9, 0, -1},
               {0.29 * 100, 28, 29},
               {3e9, INT_MAX, INT_MAX},
               {-3e9, INT_MIN, INT_MIN},
               {-2147483648.5, INT_MIN, INT_MIN},
               {std::nan(""), 0, 0}};
  // Halves go to the even neighbour, so 2.5 gives 2 and 3.5 gives 4. 0.29 * 100 is a little under
  // 29 in double, so it is cut to 28. What doesn't fit an int stops at its limit, and NaN becomes
  // 0.
  for (const auto& [value, cut, nearest] : cases) {
    EXPECT_EQ(num::toInt(value), cut) << value;
    EXPECT_EQ(num::round(value), nearest) << value;
  }
  EXPECT_EQ(num::toInt64(1e18), 1'000'000'000'000'000'000);
}

TEST(Numbers, ChanceKeepsItsBounds) {
  Random::seed(5);
  int counts[3] = {};
  for (int i = 0; i < 30'000; ++i) {
    // The upper end is left out: -1, 0 and 1 become the places 0 to 2. between() below includes
    // both ends, so 7 to 7 has an answer.
    ++counts[Random::below(-1, 2) + 1];
    EXPECT_EQ(Random::between(7, 7), 7);
    EXPECT_LT(Random::part(), 1);
    const float share = Random::between(2.0f, 3.0f);
    EXPECT_TRUE(share >= 2 && share <= 3);
  }
  for (const int count : counts) EXPECT_NEAR(count, 10'000, 400);
  Random::seed(5);
  // This range holds 2^32 numbers, more than an int can count, so its width must be worked out in
  // a wider or unsigned type.
  const int first = Random::between(INT_MIN, INT_MAX);
  Random::seed(5);
  EXPECT_EQ(Random::between(INT_MIN, INT_MAX), first);
}

TEST(Turns, GoRollThenPitchThenYaw) {
  const auto near = [](Vec3 a, Vec3 b) { return (a - b).length() < 1e-5f; };
  EXPECT_TRUE(near(Quat::euler({0, 90, 0}) * Vec3::forward(), Vec3::right()));
  EXPECT_TRUE(near(Quat::euler({90, 0, 0}) * Vec3::forward(), -Vec3::up()));
  EXPECT_TRUE(near(Quat::euler({0, 0, 90}) * Vec3::right(), Vec3::up()));
  // x is rolled to y, pitched to z, yawed to x.
  EXPECT_TRUE(near(Quat::euler({90, 90, 90}) * Vec3::right(), Vec3::right()));
  EXPECT_TRUE(near(Quat::look({1, 0, 0}) * Vec3::forward(), Vec3::right()));
  // A quaternion of zeros is no turn at all and must leave the vector alone.
  EXPECT_TRUE(near(Quat{0, 0, 0, 0} * Vec3(1, 2, 3), {1, 2, 3}));
  for (float pitch = -90; pitch <= 90; pitch += 15) {
    for (float yaw = 0; yaw < 360; yaw += 45) {
      for (float roll = 0; roll < 360; roll += 60) {
        const Quat turn = Quat::euler({pitch, yaw, roll});
        const Vec3 angles = turn.euler();
        const Quat again = Quat::euler(angles);
        // Compares what the turns do and not their angles: at a pitch of 90 or -90, yaw and roll
        // turn about the same line, so different angles give the same turn.
        EXPECT_TRUE(near(turn * Vec3(1, 2, 3), again * Vec3(1, 2, 3)))
            << pitch << " " << yaw << " " << roll;
        for (const float angle : {angles.x, angles.y, angles.z}) {
          EXPECT_TRUE(angle >= 0 && angle < 360) << angle;
        }
      }
    }
  }
  // Goes the short way, 20 degrees up from 350, and halfway is 360: the result is not brought back
  // to 0.
  EXPECT_FLOAT_EQ(lerpAngle(350, 10, 0.5f), 360);
  EXPECT_FLOAT_EQ(Vec3::angle({1, 0, 0}, {-1, 0, 0}), 180);
  // A vector without length has no direction, so it stays zero instead of being divided by 0.
  EXPECT_EQ(Vec3().unit(), Vec3());
}
