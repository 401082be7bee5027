// The dialog with any number of answers, as players see it.
#include "engine/store/Resources.h"
#include "tests/ui/Stage.h"
#include "ui/dialogs/CustomDialogUI.h"

namespace {

struct Answers : Stage {
  // Only puts the dialog on the screen; the tests get hold of it through its sInstance.
  Answers() { Node::instantiate(Resources::load<Node>("CustomDialogUI"), &screen); }

  std::string answer;
  // Turns a missing answer into "none", so that closing without a choice can be told from a
  // callback that never came, which leaves the text as it was.
  CustomDialogUI::ResultDlg keep{Owner::always(), [this](const std::optional<std::string>& chosen) {
                                   answer = chosen.value_or("none");
                                 }};
};

TEST_F(Answers, TellsWhichButtonWasPressed) {
  auto* const opened = CustomDialogUI::sInstance();
  opened->InitComplex(keep, "Leave the alliance?",
                      "Your troops in the castles of others come home, and you can join another "
                      "alliance after one day.",
                      {"Leave", "Ask me later", "Stay"});
  bool ticked = false;
  opened->SetCheckBox({Owner::always(), [&](bool on) { ticked = on; }}, false, "Don't ask again");
  Driver::wait(0.6f);
  picture("answers");
  Driver::click("Don't ask again");
  EXPECT_TRUE(ticked);
  Driver::click("Ask me later");
  // The caller gets the caption of the button, not its number.
  EXPECT_EQ(answer, "Ask me later");

  Driver::wait(0.6f);
  // The same dialog is opened a second time, now without buttons. The old answer is still stored,
  // so "none" can only come from this closing.
  opened->InitComplex(keep, "Done", "", {});
  Driver::wait(0.6f);
  Driver::click("btnClose");
  EXPECT_EQ(answer, "none") << "it closes without an answer";
}

}  // namespace
