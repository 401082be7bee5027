/*
 * Places child nodes in pages side by side, filling each page row by row before the next one
 * starts to its right. Reposition can be called directly, or left to the next frame by setting
 * repositionNow.
 */
#include "unmade/ui/grids/UIPageGrid.h"

#include "engine/object/Node.h"
#include "ui/grids/GridCells.h"

DESCRIBE(UIPageGrid, Component) {
  PARTS(perRowInPage, perColInPage, preName, cellWidth, cellHeight, sorted, renamed, hideInactive,
        repositionNow);
  FUNCTIONS(Reposition);
}

void UIPageGrid::Reposition() {
  std::vector<Ref<Node>> cells = GridCells::entries(node(), {});
  if (hideInactive) std::erase_if(cells, [](const auto& cell) { return !cell->active(); });
  if (sorted) GridCells::sort(cells);
  const int page = perRowInPage * perColInPage;
  for (int i = 0; i < static_cast<int>(cells.size()); ++i) {
    Node& cell = *cells[static_cast<std::size_t>(i)];
    // With 4 by 4 cells a page, entry 21 gets column 21 / 16 * 4 + 21 % 4 = 5 and row 21 % 16 / 4
    // = 1.
    const int column = i / page * perColInPage + i % perColInPage, row = i % page / perColInPage;
    cell.localPosition({static_cast<float>(column) * cellWidth,
                        -static_cast<float>(row) * cellHeight, cell.localPosition().z});
    if (renamed) cell.name = text::format("{0}{1:D3}", {preName, i});
  }
  GridCells::measureScroll(node());
}

void UIPageGrid::onFrame() {
  if (std::exchange(repositionNow, false)) Reposition();
}
