// The base of the screens, the shared dialog and the lines that tell what happened.
#include <gtest/gtest.h>

#include "engine/object/Node.h"
#include "engine/store/Resources.h"
#include "engine/time/FrameLoop.h"
#include "engine/widgets/Widgets.h"
#include "ui/dialogs/DialogUI.h"
#include "ui/dialogs/PopupTips.h"
#include "ui/hud/PromptManager.h"
#include "ui/windows/QuvUIUtility.h"

namespace {

// Opens screens, dialogs, tips and prompts without a display and checks their states and texts as
// time passes. Time moves only when a test steps the FrameLoop, so whatever is checked without a
// wait must hold right after the call. Handlers write what they are told into strings or lists,
// which shows both how often and in what order they ran.
QuvUIBase* screen(const std::string& name) { return Node::create(name)->add<QuvUIBase>(); }

// Goes in steps of 0.05 seconds; rounding may add one more frame at the end.
void wait(double time) {
  for (; time > 0; time -= 0.05) FrameLoop::frame(0.05);
}

TEST(Screen, ClosesTheOthersOfItsLayer) {
  auto *first = screen("first"), *second = screen("second"), *third = screen("third");
  first->Open(false);
  second->Open(false);
  wait(0.5);
  EXPECT_EQ(first->UIState(), QuvUIBase::State::Opened);
  EXPECT_EQ(first->node().localScale(), Vec3::one());
  // Opening with false left the first two side by side; true closes both.
  third->Open(true);
  wait(0.5);
  EXPECT_EQ(first->UIState(), QuvUIBase::State::Closed);
  EXPECT_FALSE(second->node().active());
  EXPECT_TRUE(third->node().active());
}

struct Dialog : testing::Test {
  // Writes '+' for yes and '-' for no. The string is declared further down, which is fine as the
  // handler only runs after the fixture is complete.
  DialogUI::deResult answer{Owner::always(), [this](bool ok) { answers += ok ? '+' : '-'; }};
  DialogUI* dialog = Node::instantiate(Resources::load<DialogUI>("DialogUI"));
  std::string answers;
};

TEST_F(Dialog, KeepsItsMessageUnlessForced) {
  dialog->InitComplex(answer, "first", "title", "yes", "no", false);
  dialog->InitSimple("dropped");
  EXPECT_EQ(dialog->m_Message->text(), "first");
  // Forcing adds the text on a new line but replaces buttons and handler. Without a label for it,
  // the cancel button is hidden.
  dialog->InitComplex({}, "second", "error", "ok", std::nullopt, true);
  EXPECT_EQ(dialog->m_Message->text(), "first\nsecond");
  EXPECT_FALSE(dialog->m_CancelButton->active());
  dialog->OnOKClick();
  EXPECT_EQ(answers, "") << "the forced message replaced the handler";
}

TEST_F(Dialog, OpensAnewFromItsAnswer) {
  // The handler opens the dialog again while its own answer is being handled, so closing must not
  // undo the new message.
  dialog->InitComplex({Owner::always(), [&](bool) { dialog->InitComplex(answer, "next"); }},
                      "first");
  dialog->OnOKClick();
  EXPECT_EQ(dialog->m_Message->text(), "next");
  dialog->OnCancelClick();
  // The second click finds the question already answered and must not reach the handler.
  dialog->OnCancelClick();
  EXPECT_EQ(answers, "-");
}

TEST_F(Dialog, StaysOpenWhileTheTypedTextIsRefused) {
  dialog->InitSimple("a message before");
  dialog->m_InputBox->getOrAdd<TextInput>();
  std::vector<std::string> seen;
  // The result of this handler decides: false keeps the dialog open, true lets it close. It first
  // gets the "?" the input started with.
  dialog->InitInput({Owner::always(),
                     [&](const std::string& text) {
                       seen.push_back(text);
                       return text == "Ann";
                     }},
                    "name", "?");
  dialog->OnOKClick();
  EXPECT_EQ(dialog->UIState(), QuvUIBase::State::Opening);
  dialog->m_InputBox->get<TextInput>()->text("Ann");
  dialog->OnOKClick();
  EXPECT_EQ(dialog->UIState(), QuvUIBase::State::Closing);
  EXPECT_EQ(seen, (std::vector<std::string>{"?", "Ann"}));
}

TEST(Tips, ShowTheLastOnesAndFade) {
  Node* const node = Node::create("tips");
  node->add<Label>();
  TweenColor* const fade = node->add<TweenColor>();
  fade->enabled(false);
  fade->duration = 0.5f;
  PopupTips* const tips = node->add<PopupTips>();
  // With room for two, "c" pushes out "a". The later "b" adds nothing, as it is still shown.
  tips->m_MaxTipCount = 2;
  tips->m_TipShowDuration = 1;
  for (const char* tip : {"a", "b"}) tips->PushTip(tip);
  tips->PushTip("c", Color(0x12 / 255.0f, 0xAB / 255.0f, 5 / 255.0f));
  tips->PushTipAlone("b");
  EXPECT_EQ(node->get<Label>()->text(), "b[-]\n[12AB05]c[-]");
  wait(0.8);
  EXPECT_TRUE(node->active());
  // In all 2 seconds have passed, more than 1 of showing and 0.5 of fading.
  wait(1.2);
  EXPECT_FALSE(node->active());
  tips->PushTip("d");
  EXPECT_EQ(node->get<Label>()->text(), "d[-]");
}

TEST(Prompts, RefreshTheDeeperOnesEvenIfTheyComeLater) {
  std::string seen;
  const auto prompt = [&](int depth) {
    const auto data = std::make_shared<QuvUI::PromptData>();
    data->depth = depth;
    data->evtRun = {Owner::always(), [&seen, depth] { seen += std::to_string(depth); }};
    return data;
  };
  auto* const manager = QuvUI::PromptManager::Instance();
  const auto top = prompt(0);
  manager->RegisterPromptData(top);
  manager->SetNextPromptData(top);
  wait(0.1);
  // Both are registered after the top one was set, the shallower first, yet depth 2 must run
  // before depth 1.
  manager->RegisterPromptData(prompt(1));
  manager->RegisterPromptData(prompt(2));
  wait(0.2);
  EXPECT_EQ(seen, "21");
}

TEST(Names, OfValuesFromTables) {
  EXPECT_EQ(QuvUIUtility::Id2Name(113), "NID_NaturalEnd");
  EXPECT_EQ(QuvUIUtility::ConvertResourceType2Constant(Resource(-1)), "");
  EXPECT_EQ(QuvUIUtility::ConvertJobSortOrder(100), 2);
  for (int option = 1; option <= 6; ++option) {
    const int code = QuvUIUtility::ConvertJoinEmpireRequirement(option);
    EXPECT_EQ(QuvUIUtility::ConvertJoinEmpireRequirementInv(code), option);
  }
  // A share this small rounds to nothing, so only the +12 is written.
  EXPECT_EQ(QuvUIUtility_CompValRef::CalculateResult(12, 0.00005f, 0), "[FFFFFF]+12[-]");
}

}  // namespace
