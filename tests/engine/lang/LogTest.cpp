/*
 * Repeats two faults a thousand times and expects each to fall silent, while a new fault is still
 * told.
 */
#include <gtest/gtest.h>

#include "tests/engine/store/Logged.h"

TEST(Log, DoesNotTellTheSameFaultForEver) {
  const Logged log;
  for (int i = 0; i < 1000; ++i) {
    Log::error("the disk is full");
    // The message differs in each round, yet it must count as one fault.
    guarded("drawing the map", [&] { throw std::runtime_error(std::to_string(i)); });
  }
  EXPECT_EQ(log.lines.size(), 202u) << "each a hundred times, and that this is the end of it";
  Log::error("something else");
  EXPECT_EQ(log.count("something else"), 1);
}
