// Collects what is logged while it lives. Whoever holds one expects lines and looks at them himself:
// in all other tests an error or an exception in the log is a failure.
#pragma once

#include <gtest/gtest.h>

#include "engine/lang/Log.h"

struct Logged {
  Logged() {
    Log::entries() += receiver_;
    ++living;
  }
  ~Logged() {
    Log::entries() -= receiver_;
    --living;
  }

  int count(std::string_view part) const {
    return static_cast<int>(std::ranges::count_if(
        lines, [&](const std::string& line) { return line.find(part) != line.npos; }));
  }
  std::vector<std::string> lines;
  static inline int living = 0;

 private:
  const Delegate<void(const LogEntry&)> receiver_{
      Owner::always(), [this](const LogEntry& entry) { lines.push_back(entry.message); }};
};
