// What a new player is asked before the home base is his: whether he wants the tutorial, perhaps
// for the code of a friend, then his name. His first hero greets him.
#pragma once

#include "engine/widgets/Driver.h"

struct NewPlayer {
  static void begin(const std::string& name) {
    Driver::waitFor("No", 20);
    while (Driver::sees("No")) {
      Driver::click("No");
      Driver::wait(1);
    }
    choose(name);
  }
  static void choose(const std::string& name) {
    Driver::waitFor("m_InputBox");
    Driver::click("m_InputBox");
    Driver::type(name);
    Driver::click("btnOK");
    Driver::waitFor("Welcome!");
    Driver::click("Welcome!");
    Driver::wait(1);
  }
};
