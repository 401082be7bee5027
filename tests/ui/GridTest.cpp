// Where the game's grids put their cells.
#include <gtest/gtest.h>

#include "engine/object/Node.h"
#include "engine/time/FrameLoop.h"
#include "engine/widgets/Grid.h"
#include "ui/grids/GridExceptionSprite.h"
#include "ui/grids/UICenterGrid.h"
#include "ui/grids/UICircleGrid.h"
#include "ui/grids/UICustomGrid.h"
#include "unmade/ui/grids/UIPageGrid.h"

namespace {

// Cells of 10 by 100 units, named "0", "1" and so on.
template <class T>
struct Cells {
  // The grid is made without a parent, as only the places within it matter here.
  T* grid = Node::create("grid")->add<T>();

  explicit Cells(int count) {
    grid->cellWidth = 10;
    grid->cellHeight = 100;
    for (int i = 0; i < count; ++i) Node::create(std::to_string(i), &grid->node());
  }
  std::string places() const {
    // Lets one frame pass, in which the grid lays out its cells. Settings made before the call
    // therefore show in its result, and each call costs a frame.
    FrameLoop::frame(0.05);
    std::string places;
    for (const Node* child : grid->node().children()) {
      const Vec3 place = child->localPosition();
      places += text::format("{0},{1} ", {place.x, place.y});
    }
    return text::trim(places);
  }
};

TEST(CenterGrid, CentresItsLines) {
  using Way = UICenterGrid::Arrangement;
  // A perLine of 0 sets no limit. Three cells with two in a line give a second line that starts at
  // -5 like the first. Horizontal centres only across and lets further lines go down from 0;
  // Center also centres the lines, at 50 and -50.
  const struct {
    int count, perLine;
    Way way;
    const char* places;
  } cases[] = {{3, 0, Way::Horizontal, "-10,0 0,0 10,0"},
               {3, 2, Way::Horizontal, "-5,0 5,0 -5,-100"},
               {3, 2, Way::Center, "-5,50 5,50 -5,-50"},
               {1, 4, Way::Center, "0,0"},
               {2, 5, Way::Vertical, "0,50 0,-50"}};
  for (const auto& test : cases) {
    Cells<UICenterGrid> cells(test.count);
    cells.grid->arrangement = test.way;
    cells.grid->maxPerLine = test.perLine;
    EXPECT_EQ(cells.places(), test.places);
  }
}

// An empty component that only marks a cell the grid is to pass over.
struct Arrow : Component {
  DESCRIBED(Arrow)
};
DESCRIBE(Arrow, Component) {}

TEST(CustomGrid, LeavesOutWhatIsHiddenOrNoCell) {
  Cells<QuvUI::UICustomGrid> cells(5);
  cells.grid->maxPerLine = 2;
  EXPECT_EQ(cells.places(), "0,0 0,0 0,0 0,0 0,0") << "it lays out nothing unless told what";
  cells.grid->autoGrid = cells.grid->repositionNow = true;
  cells.grid->node().child(1)->active(false);
  cells.grid->node().child(2)->add<Arrow>();
  GridExceptionSprite::instance()->SetExceptionType<Arrow>();
  // Cell 1 is hidden and cell 2 carries the mark, so both stay where they were. Cells 0, 3 and 4
  // fill the places, two in a line: 0,0 then 10,0 then 0,-100.
  EXPECT_EQ(cells.places(), "0,0 0,0 0,0 10,0 0,-100");
  cells.grid->gType = QuvUI::UICustomGrid::GridType::Center;
  cells.grid->maxPerLine = 0;
  // The 1 holds y fast. The three cells spread to -10, 0 and 10 in one line, but the last keeps
  // the -100 from the layout before.
  cells.grid->freezePositon = {0, 1};
  cells.grid->repositionNow = true;
  EXPECT_EQ(cells.places(), "-10,0 0,0 0,0 0,0 10,-100") << "centred, and each keeps its height";
}

TEST(GridHelper, CentresABlockOfLines) {
  Cells<Grid> cells(3);
  cells.grid->perLine = 2;
  auto* const helper = cells.grid->node().add<QuvUI::UIGridHelper>();
  helper->center = {1, 1};
  helper->repositionNow = true;
  FrameLoop::frame(0.05);
  // Asked a second time, the helper must not shift the block further: two columns at -5 and 5, two
  // lines at 50 and -50.
  helper->repositionNow = true;
  EXPECT_EQ(cells.places(), "-5,50 5,50 -5,-50");
}

// Starts with one cell where three columns and two rows need six; the grid makes the missing ones
// from the template. The second row runs backwards, so that neighbours in the ring also lie side
// by side.
TEST(CircleGrid, KeepsOneCellForEachPlaceOfItsRing) {
  Cells<UICircleGrid> cells(1);
  cells.grid->perColInPage = 3;
  cells.grid->perRowInPage = 2;
  cells.grid->repositionNow = cells.grid->renamed = true;
  cells.grid->prefabGo = Node::create("template");
  cells.grid->prefabGo->active(false);
  EXPECT_EQ(cells.places(), "0,0 10,0 20,0 20,-100 10,-100 0,-100");
  EXPECT_EQ(cells.grid->node().child(5)->name, "grid_005");
  // A seventh child is one too many. As places() lists every child, the unchanged text shows that
  // it has gone.
  Node::create("surplus", &cells.grid->node());
  cells.grid->repositionNow = true;
  EXPECT_EQ(cells.places(), "0,0 10,0 20,0 20,-100 10,-100 0,-100");
}

TEST(PageGrid, PutsPagesSideBySide) {
  Cells<UIPageGrid> cells(6);
  cells.grid->perColInPage = 2;
  cells.grid->perRowInPage = 2;
  cells.grid->repositionNow = true;
  // A page holds two by two cells and is 20 wide, so the fifth cell opens the second page at 20,0.
  EXPECT_EQ(cells.places(), "0,0 10,0 0,-100 10,-100 20,0 30,0");
}

}  // namespace
