/*
 * Lays nodes out in rows of equal cells and supplies the steps that grids run before it. A grid
 * collects its nodes with entries, may sort them, uses count to find its first cell, and then
 * calls place. Nothing is kept between calls.
 */
#include "ui/grids/GridCells.h"

#include "engine/object/Node.h"
#include "engine/widgets/ScrollPanel.h"
#include "ui/grids/GridExceptionSprite.h"

void GridCells::place(const Node& grid, const std::vector<Ref<Node>>& nodes) const {
  Vec2 cell = first;
  int inLine = 0;
  for (const Ref<Node>& node : nodes) {
    if (!node || (skipHidden && !node->activeInScene())) continue;
    const Vec3 old = node->localPosition();
    // Cells count downwards while y points up, hence the minus: row 2 at height 50 lies at y -100.
    node->localPosition(
        {keep.x > 0.1f ? old.x : cell.x * size.x, keep.y > 0.1f ? old.y : -cell.y * size.y, old.z});
    if (perLine > 0 && ++inLine == perLine) {
      inLine = 0;
      // Back to the first column: with first {-1, 0} and three per line, the fourth node gets cell
      // {-1, 1}.
      cell = {first.x, cell.y + 1};
    } else {
      ++cell.x;
    }
  }
  measureScroll(grid);
}

std::vector<Ref<Node>> GridCells::entries(const Node& grid, const std::vector<Ref<Node>>& list) {
  std::vector<Ref<Node>> found = list;
  if (list.empty()) {
    for (Node* child : grid.children()) found.emplace_back(child);
  }
  // Filters a given list as well as the children, so callers get no empty references.
  std::erase_if(found, [](const Ref<Node>& node) {
    return !node || GridExceptionSprite::instance()->HasExceptionScript(node);
  });
  return found;
}

int GridCells::count(const std::vector<Ref<Node>>& nodes, bool skipHidden) {
  return static_cast<int>(std::ranges::count_if(
      nodes, [&](const Ref<Node>& node) { return node && (!skipHidden || node->active()); }));
}

int GridCells::compareNames(const Node& a, const Node& b) { return a.name.compare(b.name); }

void GridCells::sort(std::vector<Ref<Node>>& nodes) {
  stableSort(nodes, [](const Ref<Node>& a, const Ref<Node>& b) { return a->name < b->name; });
}

void GridCells::measureScroll(const Node& grid) {
  if (auto* const panel = grid.nearestAbove<ScrollPanel>()) panel->refit(true);
}
