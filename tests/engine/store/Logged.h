// Collects what is logged while it lives.
#pragma once

#include <gtest/gtest.h>

struct Logged {
  Logged() {
    Log::entries() +=
        {Owner::always(), [this](const LogEntry& entry) { lines.push_back(entry.message); }};
  }
  ~Logged() { Log::entries().clear(); }

  int count(std::string_view part) const {
    return static_cast<int>(std::ranges::count_if(
        lines, [&](const std::string& line) { return line.find(part) != line.npos; }));
  }
  std::vector<std::string> lines;
};
