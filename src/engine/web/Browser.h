// Pages outside the game, in the system's own browser.
#pragma once

#include <string>

class Browser {
 public:
  // Only http and https; false when the address is refused or no browser can be started.
  static bool open(const std::string& address);
  static bool isAddress(const std::string& text);  // such a one
  // Nobody on the way can read what is sent there: https, or this machine.
  static bool isSafeAddress(const std::string& text);
};
