// Once renamed the program's window on another system; here the calls do nothing.
#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class ProgramWindowTest : public Component {
 public:
  static Ref<ProgramWindowTest> Instance();
  static void Open();  // adds it to the script host, once
  static void ChangeTitle(const std::string& title);
  static void ChangeICON(const std::string& icon);
  void onDestroy() override;
  DESCRIBED(ProgramWindowTest)
};

}  // namespace QuvUI
