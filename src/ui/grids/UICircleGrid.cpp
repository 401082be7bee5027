#include "ui/grids/UICircleGrid.h"

#include "engine/object/Node.h"
#include "engine/widgets/DerivedTemplate.h"
#include "ui/grids/GridCells.h"

namespace {

template <class T>
std::vector<Ref<Node>> cellsOf(const T& grid) {
  std::vector<Ref<Node>> cells = GridCells::entries(grid.node(), {});
  if (grid.hideInactive) std::erase_if(cells, [](const auto& cell) { return !cell->active(); });
  if (grid.sorted) GridCells::sort(cells);
  return cells;
}

template <class T>
void place(const T& grid, Node& cell, int number, int column, int row) {
  cell.localPosition({static_cast<float>(column) * grid.cellWidth,
                      -static_cast<float>(row) * grid.cellHeight, cell.localPosition().z});
  if (grid.renamed) cell.name = text::format("{0}{1:D3}", {grid.preName, number});
}

}  // namespace

DESCRIBE(UICircleGrid, Component) {
  PARTS(perRowInPage, perColInPage, preName, cellWidth, cellHeight, sorted, renamed, hideInactive,
        repositionNow, prefabGo);
  FUNCTIONS(Reposition);
  CLASS_MARK(HoldsCards{});
}

// Column and row of a cell, clockwise from the top left corner.
std::pair<int, int> UICircleGrid::Place(int i) const {
  const int right = perColInPage - 1, bottom = perRowInPage - 1;
  if (i <= right) return {i, 0};
  if (i <= right + bottom) return {right, i - right};
  if (i <= 2 * right + bottom) return {2 * right + bottom - i, bottom};
  return {0, 2 * (right + bottom) - i};
}

void UICircleGrid::Reposition() {
  std::vector<Ref<Node>> cells = cellsOf(*this);
  const int length = std::max(2 * (perColInPage + perRowInPage) - 4, 0);
  for (int i = 0; i < length; ++i) {
    if (i == static_cast<int>(cells.size())) {
      if (!prefabGo) break;
      cells.push_back(Node::instantiate(prefabGo.get(), &node()));
      cells.back()->localScale(Vec3::one());
      cells.back()->localPosition({});
      cells.back()->active(true);
    }
    const auto [column, row] = Place(i);
    place(*this, *cells[static_cast<std::size_t>(i)], i, column, row);
  }
  for (; static_cast<int>(cells.size()) > length; cells.pop_back()) cells.back()->destroyNow();
  GridCells::measureScroll(node());
}

void UICircleGrid::onFrame() {
  if (std::exchange(repositionNow, false)) Reposition();
}

DESCRIBE(UIPageGrid, Component) {
  PARTS(perRowInPage, perColInPage, preName, cellWidth, cellHeight, sorted, renamed, hideInactive,
        repositionNow);
  FUNCTIONS(Reposition);
  CLASS_MARK(HoldsCards{});
}

void UIPageGrid::Reposition() {
  const int page = perRowInPage * perColInPage;
  int i = 0;
  for (const Ref<Node>& cell : cellsOf(*this)) {
    const int onPage = i % page;
    place(*this, *cell, i, i / page * perColInPage + onPage % perColInPage, onPage / perColInPage);
    ++i;
  }
  GridCells::measureScroll(node());
}

void UIPageGrid::onFrame() {
  if (std::exchange(repositionNow, false)) Reposition();
}
