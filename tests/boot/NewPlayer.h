// What a new player is asked before the home base is his: whether he wants the tutorial, perhaps
// for the code of a friend, then his name. His first hero greets him.
#pragma once

#include "engine/widgets/Driver.h"

struct NewPlayer {
  static void begin(const std::string& name) {
    for (int i = 0; i < 40 && !Driver::sees("dialogUI/m_InputBox"); ++i) {
      for (const char* const no : {"InvitationCodeUi/No", "Buttons/m_CancelButton"}) {
        if (Driver::sees(no)) Driver::click(no);
      }
      Driver::wait(0.5f);
    }
    choose(name);
  }
  static void choose(const std::string& name) {
    Driver::waitFor("m_InputBox");
    Driver::click("m_InputBox");
    Driver::type(name + "\n");  // Enter is as good as "OK"
    Driver::waitFor("UIHeroGainView(Clone)/OK");
    Driver::click("UIHeroGainView(Clone)/OK");
    Driver::wait(1);
  }
};
