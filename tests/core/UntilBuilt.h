// Skips a test whose neighbours are not written yet, and says which call is missing. It goes with
// the last of them.
#pragma once

#include <gtest/gtest.h>

#define SKIP_UNTIL_BUILT(call)                                                   \
  {                                                                              \
    const int missing = NotBuilt::calls();                                       \
    try {                                                                        \
      static_cast<void>(call);                                                   \
    } catch (const NotBuilt&) {                                                  \
    }                                                                            \
    if (NotBuilt::calls() > missing) GTEST_SKIP() << "not built yet: " << #call; \
  }
