// Calls to the system's own code: stores, accounts, advertisements. Who offers such code registers
// a target and its functions by name; on a plain desktop there is none, and every call gives none.
// Answers come back as named messages between frames.
#pragma once

#include "engine/reflect/Value.h"

class NativeBridge {
 public:
  using Function = std::function<Value(const std::vector<Value>& arguments)>;

  // A target is named after its class; this one is the activity that shows the game.
  static constexpr const char* activity = "currentActivity";

  // A result that is a native object is the name of a target. A missing target or function leaves
  // one log line with its name.
  static Value call(const std::string& target, const std::string& function,
                    const std::vector<Value>& arguments = {});
  static bool has(const std::string& target);

  static void add(const std::string& target, const std::string& function, Function call);
  static void remove(const std::string& target);

  // From any thread: hands a text to a handler of the scene object of that name.
  static void answer(std::string object, std::string handler, std::string text);
};
