/*
 * Places children around the edge of a rectangle, clockwise, and makes their number fit the ring.
 * Reposition gathers and orders the cells, then creates missing ones from prefabGo or destroys the
 * surplus. It runs when called or in the frame after repositionNow is set.
 */
#include "ui/grids/UICircleGrid.h"

#include "engine/object/Node.h"
#include "ui/grids/GridCells.h"

DESCRIBE(UICircleGrid, Component) {
  PARTS(perRowInPage, perColInPage, preName, cellWidth, cellHeight, sorted, renamed, hideInactive,
        repositionNow, prefabGo);
  FUNCTIONS(Reposition);
}

// Column and row of a cell, clockwise from the top left corner.
std::pair<int, int> UICircleGrid::Place(int i) const {
  // Four sides by 4 cells: 0 to 3 run along the top, 4 to 6 down the right, 7 to 9 back along the
  // bottom, 10 and 11 up the left.
  const int right = perColInPage - 1, bottom = perRowInPage - 1;
  if (i <= right) return {i, 0};
  if (i <= right + bottom) return {right, i - right};
  if (i <= 2 * right + bottom) return {2 * right + bottom - i, bottom};
  return {0, 2 * (right + bottom) - i};
}

void UICircleGrid::Reposition() {
  std::vector<Ref<Node>> cells = GridCells::entries(node(), {});
  // Hidden children leave the list here, so they are neither placed nor counted as surplus.
  if (hideInactive) std::erase_if(cells, [](const auto& cell) { return !cell->active(); });
  if (sorted) GridCells::sort(cells);
  // The four corners belong to two sides each and are counted once: 4 by 4 gives 12.
  const int length = std::max(2 * (perColInPage + perRowInPage) - 4, 0);
  for (int i = 0; i < length; ++i) {
    if (i == static_cast<int>(cells.size())) {
      // Without a prefab the ring stays open after the last child.
      if (!prefabGo) break;
      cells.push_back(Node::instantiate(prefabGo.get(), &node()));
      cells.back()->localScale(Vec3::one());
      cells.back()->localPosition({});
      cells.back()->active(true);
    }
    const auto [column, row] = Place(i);
    Node& cell = *cells[static_cast<std::size_t>(i)];
    cell.localPosition({static_cast<float>(column) * cellWidth,
                        -static_cast<float>(row) * cellHeight, cell.localPosition().z});
    // Padding to three digits, as in grid_007, keeps the order by name equal to that around the
    // ring.
    if (renamed) cell.name = text::format("{0}{1:D3}", {preName, i});
  }
  for (; static_cast<int>(cells.size()) > length; cells.pop_back()) cells.back()->destroyNow();
  GridCells::measureScroll(node());
}

void UICircleGrid::onFrame() {
  if (std::exchange(repositionNow, false)) Reposition();
}
