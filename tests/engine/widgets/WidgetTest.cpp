// Sizes and places: of screens, of widgets, and of what lies below a node.
#include "engine/widgets/Widget.h"

#include <gtest/gtest.h>

#include "engine/camera/Collider.h"
#include "engine/draw/Display.h"
#include "engine/object/Node.h"
#include "engine/time/FrameLoop.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Panel.h"
#include "engine/widgets/UiRoot.h"

namespace {

Image* image(Node* parent, Vec3 place, Vec2 size) {
  auto* made = Node::create("image", parent)->add<Image>();
  made->node().localPosition(place);
  made->size(size);
  return made;
}

}  // namespace

TEST(Widget, ScreensAreMeasuredInUiUnits) {
  Node* top = Node::create("UI");
  auto* root = top->add<UiRoot>();
  Node* below = Node::create("below", top);
  // The height counts 640 units here and the width follows the shape of the screen: 1024 / 768 *
  // 640 = 853.333. With 640 pixels of height one unit is one pixel.
  struct Case {
    int width, height;
    float unitsWide;
  } cases[] = {{1024, 768, 853.333f}, {1920, 1080, 1137.778f}, {1136, 640, 1136}};
  for (const Case& one : cases) {
    Display::resize(one.width, one.height);
    EXPECT_NEAR(root->size().x, one.unitsWide, 0.001f);
    EXPECT_EQ(root->size().y, 640);
    EXPECT_FLOAT_EQ(UiRoot::unitsPerPixel(*below), 640.0f / static_cast<float>(one.height));
  }
  // Without a UiRoot above the node a unit counts as one pixel.
  EXPECT_EQ(UiRoot::unitsPerPixel(*Node::create("elsewhere")), 1);

  // A screen too narrow for the least width gets more height instead: 1100 * 768 / 1024 = 825. At
  // 1920 x 1080 the width is already 1137.778, so 640 stays.
  root->leastWidth = 1100;
  for (const auto& [width, height, unitsHigh] :
       {std::tuple{1024, 768, 825.0f}, {1920, 1080, 640.0f}, {800, 600, 825.0f}}) {
    Display::resize(width, height);
    FrameLoop::frame(0.1);
    EXPECT_FLOAT_EQ(root->size().y, unitsHigh);
    EXPECT_GE(root->size().x, 1100 - 0.01f);
  }
  root->leastWidth = 0;
  root->activeHeight = 320;
  FrameLoop::frame(0.03);
  // The scale makes the active height two world units high: 2 / 320 = 1 / 160.
  EXPECT_EQ(top->localScale(), Vec3::one() / 160);
}

TEST(Widget, BoxesGoAroundWhatIsShown) {
  Node* card = Node::create("card");
  card->localPosition({500, 0});
  card->localScale({2, 2, 1});
  image(card, {0, 0}, {100, 50})->pivot = Pivot::TopLeft;
  Image* hidden = image(card, {-100, 0}, {20, 20});
  hidden->node().active(false);
  // The box is in the card's own space, so neither its place at 500 nor its scale of 2 shows. The
  // hidden image counts only when asked for: 20 wide around -100, it moves the left edge to -110.
  const Bounds shown = Widget::boundsBelow(*card), all = Widget::boundsBelow(*card, true);
  EXPECT_EQ(std::pair(shown.min, shown.max), std::pair(Vec3(0, -50), Vec3(100, 0)));
  EXPECT_EQ(std::pair(all.min, all.max), std::pair(Vec3(-110, -50), Vec3(100, 10)));

  // On the widget's own node the box counts in its size.
  EXPECT_EQ(BoxCollider::fit(hidden->node())->size, Vec3(1, 1, 0));
}

TEST(Widget, PanelsNoticeThatTheirContentChanged) {
  Node* list = Node::create("list");
  auto* panel = list->add<ClipPanel>();
  Image* row = image(list, {}, {10, 10});
  // Each check runs a frame first, since the panel's answer holds for a whole frame.
  const auto changed = [&] {
    FrameLoop::frame(0.03);
    return panel->widgetsChanged();
  };
  EXPECT_TRUE(changed());
  EXPECT_FALSE(changed());
  list->localPosition({0, 50});  // as when it is scrolled
  EXPECT_FALSE(changed());
  row->size({10, 20});
  EXPECT_TRUE(changed());
  EXPECT_TRUE(panel->widgetsChanged());  // whoever asks in the same frame
  row->node().destroy();
  EXPECT_TRUE(changed());
}

TEST(Widget, PressedOnesMoveAndComeBack) {
  Node* button = Node::create("button");
  auto* offset = button->add<PressOffset>();
  offset->OnPress(true);
  EXPECT_EQ(button->localPosition(), offset->offset);
  // Switching the button off while it is pressed takes the offset back without a release.
  button->active(false);
  EXPECT_EQ(button->localPosition(), Vec3());
  button->active(true);
  offset->OnPress(true);
  button->localPosition({70, 0});  // a grid has laid it out meanwhile
  // The place is no longer the one that the press gave, so the release leaves it alone.
  offset->OnPress(false);
  EXPECT_EQ(button->localPosition(), Vec3(70, 0));
}
