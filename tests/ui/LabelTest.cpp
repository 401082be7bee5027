// The game's labels: translated, and never larger than their area.
#include <gtest/gtest.h>

#include "engine/object/Node.h"
#include "engine/time/FrameLoop.h"
#include "engine/widgets/TextInput.h"
#include "l10n/LangConfManager.h"
#include "social/broadcast/GlobalMessageAsset.h"
#include "strings/L.h"
#include "ui/controls/VerifyInputText.h"
#include "ui/lists/ZVCustomTextCard.h"
#include "ui/texts_and_pictures/UIColorfulEffect.h"
#include "ui/texts_and_pictures/UILabelEx.h"

namespace {

// Gives labels, a name filter and a text card their input without opening a display, and checks
// the text, letter size or height that comes out. Some results are there at once and others only
// after a frame, so several tests step the FrameLoop by hand. Language and message colours are
// shared by the whole program, so the tests that need them set them first.
TEST(LabelEx, ShowsTheTextOfItsKey) {
  Conf::LangConfManager::SetLanguage(LANGUAGE_ENGLISH, false);
  auto* const label = Node::create("label")->add<UILabelEx>();
  // Switched off while it gets its key, because the translation happens when the label becomes
  // active.
  label->node().active(false);
  label->m_Localized = true;
  label->text("nottranslate_Hello");
  label->node().active(true);
  EXPECT_EQ(label->text(), "Hello");
  label->text("old");
  label->node().active(false);
  label->node().active(true);
  EXPECT_EQ(label->text(), "old") << "translated again in the same language";
  // A new language translates from the remembered key, not from the text "old" shown now.
  QUVLocalization::L::SetLanguage("RU", true);
  EXPECT_EQ(label->text(), "Hello");
  label->localizationId("no such key");
  EXPECT_EQ(label->text(), "Hello");
}

TEST(LabelEx, FitsItsArea) {
  auto* const label = Node::create("label")->add<UILabelEx>();
  label->letterSize(20);
  label->text("a text that is rather long");
  label->m_CheckLimitArea = true;
  label->m_DefaultSize = 30;
  // Measured at size 20, so half the width needs size 10. The height of 0 sets no limit.
  label->m_LimitArea = {label->printedSize().x / 2, 0};
  FrameLoop::frame(0.05);
  EXPECT_NEAR(label->letterSize(), 10, 0.01);
  label->text("a");
  FrameLoop::frame(0.05);
  EXPECT_EQ(label->letterSize(), 30);
  // Now measured at size 30, so a third of the height again needs 10.
  label->m_LimitArea.y = label->printedSize().y / 3;
  FrameLoop::frame(0.05);
  EXPECT_NEAR(label->letterSize(), 10, 0.01);
}

TEST(LabelEx, ShrinksUntilAllIsInItsLines) {
  auto* const label = Node::create("label")->add<UILabelEx>();
  label->m_CheckLimitArea = true;
  label->m_DefaultSize = 20;
  label->lineWidth = 200;
  label->lineLimit = 2;
  const std::string line = "一二三四五六七八九十";
  // Four times ten characters in two lines make 20 per line, and 200 / 20 gives size 10. Fewer
  // characters fit at the default size.
  for (const auto& [lines, size] : {std::pair(4, 10), {2, 20}, {1, 20}}) {
    std::string text;
    for (int i = 0; i < lines; ++i) text += line;
    label->text(text);
    EXPECT_NEAR(label->letterSize(), size, 0.5) << lines;
  }
}

TEST(ColorfulLabel, ColoursRunThroughTheLetters) {
  GlobalMessageAsset* const settings = GlobalMessageHelper::Instance()->GlobalMessageDefs();
  settings->predefinedColors = {Color(1, 0, 0), Color(0, 1, 0), Color(0, 0, 1)};
  auto* const label = Node::create("label")->add<Label>();
  label->text("[FFFFFF]a[-] [b");
  auto* const effect = label->add<UIColorfulEffect>();
  effect->mLabel = label;
  // Shorter than a frame, so each frame moves the colours on by one letter. The space takes no
  // colour.
  effect->flashTime = 0.04f;
  FrameLoop::frame(0.05);
  EXPECT_EQ(label->text(), "[FF0000]a [00FF00][[0000FF]b");
  FrameLoop::frame(0.05);
  EXPECT_EQ(label->text(), "[0000FF]a [FF0000][[00FF00]b");
}

TEST(NameInput, LosesWhatNamesMustNotContain) {
  auto* const input = Node::create("input")->add<TextInput>();
  auto* const filter = input->add<NameInputText>();
  FrameLoop::frame(0.05);
  input->text("[b]Ann|");
  filter->OnInputChanged(input->text());
  EXPECT_EQ(input->text(), "bAnn");
}

TEST(TextCard, IsAsHighAsItsText) {
  auto* const card = Node::create("card")->add<ZVTools::ZVCustomTextCard>();
  card->txtTitle = Node::create("title", &card->node())->add<Label>();
  card->txtDesc = Node::create("text", &card->node())->add<Label>();
  card->txtDesc->node().localScale({20, -20, 1});
  const auto data = std::make_shared<ZVTools::CustomTextData>();
  data->desc = "one\ntwo";
  card->Init(Value::from(data), 0);
  EXPECT_NEAR(card->Size().y, 10 + 20 * 2.2f, 4);
}

}  // namespace
