/*
 * Places a node's children in cells of equal size, at the start, on a direct call, or late in a
 * frame when layoutWanted is set, which joins several wishes into one layout.
 */
#include "engine/widgets/Grid.h"

#include "engine/object/Node.h"
#include "engine/widgets/ScrollPanel.h"

DESCRIBE_ENUM(Grid::Direction) { MEMBERS(Horizontal, Vertical); }

DESCRIBE(Grid, Component) {
  PARTS(direction, perLine, cellWidth, cellHeight, sorted, skipHidden, layoutWanted);
  FUNCTIONS(layout);
  CLASS_MARK(StepOrder{StepOrder::layout});
}

void Grid::layout() {
  std::vector<Node*> cells = node().children();
  if (skipHidden) std::erase_if(cells, [](const Node* cell) { return !cell->active(); });
  if (sorted) std::ranges::stable_sort(cells, {}, &Node::name);

  const int count = static_cast<int>(cells.size());
  const int line = perLine > 0 ? perLine : std::max(count, 1);
  for (int i = 0; i < count; ++i) {
    int column = i % line, row = i / line;
    // With three to a line, the sixth child is in column 2, row 1; vertically that becomes column
    // 1, row 2.
    if (direction == Direction::Vertical) std::swap(column, row);
    Node& cell = *cells[static_cast<std::size_t>(i)];
    const float x = static_cast<float>(column) * cellWidth;
    const float y = static_cast<float>(row) * cellHeight;
    cell.localPosition({x, -y, cell.localPosition().z});
  }
  if (auto* panel = node().nearestAbove<ScrollPanel>()) panel->refit(true);
}

void Grid::onStart() { layout(); }

void Grid::onLateFrame() {
  // The flag is cleared first, so a wish made during layout() is kept.
  if (std::exchange(layoutWanted, false)) layout();
}
