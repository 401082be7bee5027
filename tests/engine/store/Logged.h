// In a test an error or an exception in the log is a failure, unless somebody expects it.
#pragma once

#include <gtest/gtest.h>

#include "engine/lang/Log.h"

// Collects what is logged while it lives. Whoever holds one expects lines and looks at them
// himself.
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

// Errors that a test provokes, each known by a part of its text. All of them have to come.
class Provoked {
 public:
  explicit Provoked(const std::vector<std::string>& parts) {
    for (const std::string& part : parts) came_[part] = false;
  }
  ~Provoked() {
    for (const auto& [part, came] : std::exchange(came_, {}))
      EXPECT_TRUE(came) << "The log does not say: " << part;
  }
  static bool tells(const std::string& message) {
    bool provoked = false;
    for (auto& [part, came] : came_) {
      if (message.find(part) != message.npos) came = provoked = true;
    }
    return provoked;
  }

 private:
  static inline std::map<std::string, bool> came_;
};

// All others, with the places that they come from.
struct Unexpected {
  // To be called again by whoever resets the process-wide state, which holds the log's listeners.
  static void listen() {
    Log::entries() += {Owner::always(), [](const LogEntry& entry) {
                         if (entry.kind >= LogKind::Error && Logged::living == 0 &&
                             !Provoked::tells(entry.message))
                           errors.emplace(entry.message, entry.stack);
                       }};
  }
  static inline std::map<std::string, std::string> errors;
};
