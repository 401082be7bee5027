// Grids and what scrolls them.
#include "engine/widgets/Grid.h"
#include "engine/widgets/ScrollPanel.h"
#include "tests/engine/widgets/Screen.h"

namespace widgets {

DESCRIBE(Blank, Widget) {}

TEST_F(Screen, GridPlacesItsCells) {
  using Direction = Grid::Direction;
  struct Case {
    Direction direction;
    int perLine;
    bool sorted, skipHidden;
    std::vector<Vec3> places;  // of "b", "C01", "B" and the hidden "A"
  };
  const std::vector<Case> cases{
      {Direction::Horizontal, 0, false, true, {{0, 0, 0}, {10, 0, 1}, {20, 0, 2}, {9, 9, 3}}},
      {Direction::Horizontal, 2, false, true, {{0, 0, 0}, {10, 0, 1}, {0, -5, 2}, {9, 9, 3}}},
      {Direction::Vertical, 2, false, false, {{0, 0, 0}, {0, -5, 1}, {10, 0, 2}, {10, -5, 3}}},
      {Direction::Vertical, 0, true, true, {{0, -10, 0}, {0, -5, 1}, {0, 0, 2}, {9, 9, 3}}},
  };
  for (const Case& one : cases) {
    auto* const grid = add("Grid")->add<Grid>();
    grid->direction = one.direction;
    grid->perLine = one.perLine;
    grid->sorted = one.sorted;
    grid->skipHidden = one.skipHidden;
    grid->cellWidth = 10;
    grid->cellHeight = 5;
    for (const std::string name : {"b", "C01", "B", "A"})
      add(name, {9, 9, static_cast<float>(grid->node().childCount())}, &grid->node());
    grid->node().child(3)->active(false);
    grid->layout();
    std::vector<Vec3> places;
    for (const Node* cell : grid->node().children()) places.push_back(cell->localPosition());
    EXPECT_EQ(places, one.places) << "case " << &one - cases.data();
  }
}

struct Scrolling : Screen {
  // Ten rows of 50 in a window of 200, the first at its top.
  Scrolling() {
    panel = add("List", {0, 100})->add<ScrollPanel>();
    panel->clipSize = {100, 200};
    panel->clipCenter = {0, -100};
    for (int i = 0; i < 10; ++i) {
      Node* const row = box(std::to_string(i), {0, -25 - 50.0f * i}, {100, 50}, &panel->node());
      row->add<DragForwarder>();
      Node* const picture = add("Picture", {}, row);
      picture->localScale({100, 50, 1});
      picture->add<Blank>();
    }
    FrameLoop::run(0.5);  // the player has seen it
  }
  float scrolled() const { return -100 - panel->clipCenter.y; }
  // Pulls from below and lets go.
  void flick(float way) {
    for (const float y : {0.0f, 1.0f, 1 + way}) point({0, y}, true, 0.02);
    point({0, 1 + way}, false, 0);
  }

  ScrollPanel* panel;
};

TEST_F(Scrolling, ContentFollowsTheFinger) {
  point({0, 0}, true);
  point({0, 10}, true);  // the drag begins
  point({0, 40}, true);
  EXPECT_NEAR(scrolled(), 30, 1e-3f);
  EXPECT_NEAR(panel->node().localPosition().y, 130, 1e-3f);
  point({0, 0}, true);  // 10 too far: from there at half speed
  EXPECT_NEAR(scrolled(), -10, 1e-3f);
  point({0, -20}, true);
  EXPECT_NEAR(scrolled(), -20, 1e-3f);

  int finished = 0;
  panel->finished += {Owner::always(), [&] { ++finished; }};
  FrameLoop::run(1);  // held still: no swing is left
  point({0, -20}, false);
  EXPECT_EQ(finished, 1);
  FrameLoop::run(2);
  EXPECT_NEAR(scrolled(), 0, 1e-3f);
}

TEST_F(Scrolling, GlidesAlikeAtEveryFrameRate) {
  flick(30);
  // Of the movement in UI units; the 20 ms until the release have slowed it down.
  const float momentum = 30 * 0.67f * 0.35f * std::pow(0.991f, 20.0f);
  EXPECT_NEAR(panel->momentum().y, momentum / 320, 1e-5f);
  FrameLoop::run(1);
  const float slow = scrolled();
  EXPECT_NEAR(slow, 30 + 0.06f * momentum / 0.009f, 1);

  panel->reset();
  FrameLoop::run(0.5);
  flick(30);
  for (int i = 0; i < 100; ++i) FrameLoop::frame(0.01);
  EXPECT_NEAR(scrolled(), slow, 0.1f);
}

// What glides by isn't bought with the tap that stops it.
TEST_F(Scrolling, WhoStopsItHasNotClicked) {
  std::string unheard;
  UiCamera::unheard() += {panel, [&](const std::string& why) { unheard = why; }};
  flick(90);
  click({0, -50});
  EXPECT_NE(std::exchange(unheard, ""), "");
  click({0, -50});
  EXPECT_EQ(unheard, "");
}

// But not from under the finger.
TEST_F(Scrolling, ComesInsideWhenAGridHasLostRows) {
  auto* const grid = panel->node().add<Grid>();
  grid->perLine = 1;
  grid->cellHeight = 50;
  grid->layout();
  for (const bool held : {false, true}) {
    panel->position({0, 1});
    const float end = scrolled();
    FrameLoop::run(0.5);
    if (held) point({0, 0}, true);
    for (int i = 0; i < 2; ++i) panel->node().child(0)->destroyNow();
    grid->layout();
    EXPECT_NEAR(scrolled(), held ? end : end - 100, 1e-3f);
  }
  point({0, 0}, false);
  FrameLoop::run(2);
  EXPECT_NEAR(scrolled(), 75, 1e-3f);
}

TEST_F(Scrolling, StopsHardWithoutSprings) {
  panel->springsBack = false;
  flick(-80);
  EXPECT_NEAR(scrolled(), 0, 1e-3f);
  flick(600);
  EXPECT_NEAR(scrolled(), 300, 1e-3f);
}

TEST_F(Scrolling, FewRowsStayInPlace) {
  while (panel->node().childCount() > 2) panel->node().child(0)->destroyNow();
  panel->reset();
  const Vec3 place = panel->node().localPosition();
  flick(-80);
  Input::feedWheel(-0.1f);
  FrameLoop::run(1);
  EXPECT_EQ(panel->node().localPosition(), place);
}

TEST_F(Scrolling, PositionRunsFromStartToEnd) {
  panel->position({1, 1});
  EXPECT_NEAR(scrolled(), 300, 1e-3f);
  EXPECT_EQ(panel->clipCenter.x, 0);  // locked
  panel->position({0, 0.5f});
  EXPECT_NEAR(panel->position().y, 0.5f, 1e-5f);
  panel->position({0, std::nanf("")});
  EXPECT_NEAR(scrolled(), 0, 1e-3f);

  // Rows that move to the end lengthen the way, fewer rows shorten it.
  panel->node().child(0)->localPosition({0, -525});
  panel->position({0, 1});
  EXPECT_NEAR(scrolled(), 350, 1e-3f);
  for (int i = 0; i < 8; ++i) panel->node().child(0)->destroy();
  EXPECT_TRUE(panel->bringInside(true) || scrolled() > 0);
}

TEST_F(Scrolling, WheelPushesTheContent) {
  for (const bool card : {true, false}) {  // or a button in the list
    for (auto* forwarder : panel->node().allBelow<DragForwarder>()) forwarder->enabled(card);
    panel->position({0, 0});
    Input::feedWheel(-0.1f);  // one notch
    point({0, 0}, false);
    FrameLoop::frame(0.05);
    EXPECT_EQ(Input::wheel(), 0) << "the scene behind would zoom";
    FrameLoop::run(2);
    EXPECT_GT(scrolled(), 20);
    EXPECT_LT(scrolled(), 100);
  }
  panel->factor = {1, 0};  // a row, which goes on to the right
  panel->clipSize.x = 50;
  const float before = panel->clipCenter.x;
  Input::feedWheel(-0.1f);
  FrameLoop::frame(0.05);
  FrameLoop::frame(0.05);
  EXPECT_GT(panel->clipCenter.x, before);
}

}  // namespace widgets
