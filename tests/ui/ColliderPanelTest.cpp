// A large surface that the finger pulls about, freely or page by page.
#include "tests/ui/Stage.h"
#include "ui/lists/UIDraggableColliderPanel.h"

namespace {

struct Surface : Stage {
  // A map of four screens of 600 by 300, and a flag far outside that does not count.
  Surface() {
    Node* const node = Node::create("Map", &screen);
    node->add<ClipPanel>()->clipSize = {600, 300};
    panel = node->add<UIDraggableColliderPanel>();
    node->add<BoxCollider>()->size = {3000, 2000};
    node->add<UIDragPanelColliderContents>();
    Image& ground = kit::picture(*node, "Ground", "Slot", {300, -150}, {1200, 600}, kit::inset);
    for (int i = 0; i < 12; ++i) {
      const Vec2 place{float(i % 4) * 280 - 100, float(i / 4) * 180 - 320};
      kit::picture(*node, "Castle", "Slot", place, {80, 80}, kit::action);
    }
    kit::picture(*node, "Flag", "Slot", {4000, 0}, {10, 10}, kit::action);
    panel->customColliders = {&ground};
    panel->ResetPosition();
    Driver::wait(0.1f);
  }
  Vec2 place() const { return panel->node().localPosition().xy(); }
  // Away from the middle of the display, and lets go there.
  static void pull(Vec2 pixels, int frames) {
    for (int i = 0; i <= frames; ++i) {
      const float part = static_cast<float>(i) / static_cast<float>(frames);
      Input::feedPointer(Vec2{640, 360} + pixels * part, true);
      FrameLoop::frame(1.0 / 60);
    }
    Input::feedPointer(Vec2{640, 360} + pixels, false);
    FrameLoop::frame(1.0 / 60);
  }

  UIDraggableColliderPanel* panel;
};

TEST_F(Surface, FollowsTheFingerAndSpringsBack) {
  EXPECT_EQ(place(), Vec2()) << "its top left corner is shown";
  pull({-225, 0}, 20);
  picture("surface");
  Driver::wait(2);
  EXPECT_LT(place().x, -150);
  EXPECT_NEAR(place().y, 0, 0.1f);
  pull({2000, -300}, 10);
  EXPECT_GT(place().x, 20) << "pulled beyond its end";
  Driver::wait(3);
  EXPECT_NEAR(place().x, 0, 0.5f);
  EXPECT_NEAR(place().y, 0, 0.5f);
}

TEST_F(Surface, TurnsOnePageAtATime) {
  panel->pageDrag = true;
  std::vector<Vec2> pages;
  panel->onSpringFinished = {Owner::always(), [&](Vec2 share) { pages.push_back(share); }};
  pull({-150, 0}, 30);  // too little
  Driver::wait(2);
  EXPECT_NEAR(place().x, 0, 0.5f);
  pull({-300, 0}, 30);
  Driver::wait(2);
  EXPECT_NEAR(place().x, -600, 0.5f);
  pull({90, 0}, 3);  // a flick
  Driver::wait(2);
  EXPECT_NEAR(place().x, 0, 0.5f);
  ASSERT_EQ(pages.size(), 3U);
  EXPECT_NEAR(pages[1].x, 1, 0.01f);
}

}  // namespace
