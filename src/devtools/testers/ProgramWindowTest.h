// Once renamed the program's window on another system; here title and icon stay.
#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class ProgramWindowTest : public Component {
 public:
  static Ref<ProgramWindowTest> Instance();
  static void Open();  // adds it to the script host, once
  static void ChangeTitle(const std::string& /*title*/) {}
  static void ChangeICON(const std::string& /*icon*/) {}
  DESCRIBED(ProgramWindowTest)
};

}  // namespace QuvUI
