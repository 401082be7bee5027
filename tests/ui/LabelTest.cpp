// The game's labels: translated, and never larger than their area.
#include <gtest/gtest.h>

#include "engine/object/Node.h"
#include "engine/time/FrameLoop.h"
#include "strings/L.h"
#include "ui/UILabelEx.h"

namespace {

TEST(LabelEx, ShowsTheTextOfItsKey) {
  auto* const label = Node::create("label")->add<UILabelEx>();
  label->node().active(false);
  label->m_Localized = true;
  label->text("nottranslate_Hello");
  label->node().active(true);
  EXPECT_EQ(label->text(), "Hello");
  label->text("old");
  label->node().active(false);
  label->node().active(true);
  EXPECT_EQ(label->text(), "old") << "translated again in the same language";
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
  label->m_LimitArea = {label->printedSize().x / 2, 0};
  FrameLoop::frame(0.05);
  EXPECT_NEAR(label->letterSize(), 10, 0.01);
  label->text("a");
  FrameLoop::frame(0.05);
  EXPECT_EQ(label->letterSize(), 30);
  label->m_LimitArea.y = label->printedSize().y / 3;
  FrameLoop::frame(0.05);
  EXPECT_NEAR(label->letterSize(), 10, 0.01);
}

}  // namespace
