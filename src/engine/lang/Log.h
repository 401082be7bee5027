// The engine's log. Every entry is written to standard error and raised as one event, whether the
// game's own debug switch is on or off.
#pragma once

#include <fmt/format.h>

#include <exception>
#include <string>
#include <string_view>

#include "engine/lang/Delegate.h"

enum class LogKind { Plain, Warning, Error, Assertion, Exception };

struct LogEntry {
  LogKind kind = LogKind::Plain;
  std::string message;
  std::string stack;  // innermost call first; empty for plain entries
};

class Log {
 public:
  template <class... Args>
  static void info(fmt::format_string<Args...> format, Args&&... args) {
    write(LogKind::Plain, fmt::format(format, std::forward<Args>(args)...));
  }
  template <class... Args>
  static void warning(fmt::format_string<Args...> format, Args&&... args) {
    write(LogKind::Warning, fmt::format(format, std::forward<Args>(args)...));
  }
  template <class... Args>
  static void error(fmt::format_string<Args...> format, Args&&... args) {
    write(LogKind::Error, fmt::format(format, std::forward<Args>(args)...));
  }
  static void write(LogKind kind, std::string message);

  // The exception being handled, with the place that caught it: "while calling X.OnClick".
  // Call it in a catch block.
  static void exception(std::string_view where);

  static Event<const LogEntry&>& entries();
  static std::string callStack();
  // Tests and tools that expect entries keep them off the terminal.
  static void printing(bool on);
};

// Runs one callback of the game. What it throws is logged here and everything else goes on.
template <class F>
bool guarded(std::string_view where, F&& call) {
  try {
    call();
    return true;
  } catch (...) {
    Log::exception(where);
    return false;
  }
}
