/*
 * Two ways to centre cells around a node. UICenterGrid works out its first cell from the number of
 * cells and lets GridCells place them, while UIGridHelper lets a Grid lay out its children and
 * then shifts them. Both can be asked for a new layout through repositionNow, which their onFrame
 * clears and obeys.
 */
#include "ui/grids/UICenterGrid.h"

#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "ui/grids/GridCells.h"

DESCRIBE(UICenterGrid, Component) {
  PARTS(arrangement, predefinedList, maxPerLine, cellWidth, cellHeight, repositionNow, sorted,
        hideInactive);
  // Reposition is overloaded, so the signature picks the one without arguments.
  FUNCTION(Reposition, void());
}

void UICenterGrid::Reposition() {
  // Before onStart the request is only noted in the flag.
  if (!mStarted) {
    repositionNow = true;
    return;
  }
  mTransList = GridCells::entries(node(), predefinedList);
  if (sorted) GridCells::sort(mTransList);
  Reposition(mTransList);
}

// Places the list as given: sorting and dropping exceptions happen in the overload without
// arguments.
void UICenterGrid::Reposition(const std::vector<Ref<Node>>& list) {
  // A column is a grid with one cell per line; this overwrites the public field.
  if (arrangement == Arrangement::Vertical) maxPerLine = 1;
  const int count = GridCells::count(list, hideInactive);
  const int columns = maxPerLine > 0 ? std::min(count, maxPerLine) : count;
  // Rounds up: 5 cells at 3 per line give (5 - 1) / 3 + 1 = 2 lines.
  const int lines = maxPerLine > 0 ? (count - 1) / maxPerLine + 1 : 1;
  // Offset in cells that puts the middle at 0: 3 cells start at -1, 4 at -1.5.
  const auto middle = [](int cells) { return -static_cast<float>(cells - 1) / 2; };
  GridCells{.size = {cellWidth, cellHeight},
            .first = {middle(columns), arrangement == Arrangement::Horizontal ? 0 : middle(lines)},
            .perLine = maxPerLine,
            .skipHidden = hideInactive}
      .place(node(), list);
}

int UICenterGrid::SortByName(const Node& a, const Node& b) { return GridCells::compareNames(a, b); }

void UICenterGrid::onStart() {
  mStarted = true;
  Reposition();
}

void UICenterGrid::onFrame() {
  if (std::exchange(repositionNow, false)) Reposition();
}

DESCRIBE_ENUM(UICenterGrid::Arrangement) { MEMBERS(Horizontal, Vertical, Center); }

namespace QuvUI {

DESCRIBE(UIGridHelper, Component) {
  PARTS(center, repositionNow, grid);
  FUNCTIONS(Reposition);
}

void UIGridHelper::Reposition() {
  if (!grid) grid = get<Grid>();
  // The shift below is added to the current positions, so the grid has to lay them out first.
  grid->layout();
  if (grid->perLine < 1 || (center.x <= 0.01f && center.y <= 0.01f)) return;
  const std::vector<Ref<Node>> cells = GridCells::entries(node(), {});
  const int lines = (GridCells::count(cells, grid->skipHidden) - 1) / grid->perLine + 1;
  const bool across = grid->direction == Grid::Direction::Horizontal;
  // perLine counts columns when the grid runs across and rows when it runs down.
  const int columns = across ? grid->perLine : lines, rows = across ? lines : grid->perLine;
  if (rows < 2) return;
  // Left by half the width and up by half the height between outer cells: 4 columns of 100 move by
  // -150, 2 rows of 100 by +50.
  const Vec3 shift{center.x > 0.01f ? grid->cellWidth * static_cast<float>(1 - columns) / 2 : 0,
                   center.y > 0.01f ? grid->cellHeight * static_cast<float>(rows - 1) / 2 : 0};
  for (const Ref<Node>& cell : cells) {
    if (grid->skipHidden && !cell->active()) continue;
    cell->localPosition(cell->localPosition() + shift);
  }
}

void UIGridHelper::onFrame() {
  if (std::exchange(repositionNow, false)) Reposition();
}

}  // namespace QuvUI
