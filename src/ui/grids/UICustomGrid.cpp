/*
 * Chooses the nodes and the first cell of a grid, then leaves the placing to GridCells. The
 * Reposition without arguments collects and sorts and passes its result to the one that takes a
 * list. Before onStart it only sets repositionNow, which onFrame obeys later.
 */
#include "ui/grids/UICustomGrid.h"

#include "engine/object/Node.h"
#include "ui/grids/GridCells.h"

namespace QuvUI {

DESCRIBE(UICustomGrid, Component) {
  PARTS(arrangement, gType, predefinedList, maxPerLine, cellWidth, cellHeight, repositionNow,
        sorted, hideInactive, autoGrid, freezePositon);
  FUNCTION(Reposition, void());
}

void UICustomGrid::Reposition() {
  if (!mStarted) {
    repositionNow = true;
    return;
  }
  mTransList.clear();
  // Without autoGrid an empty list means no nodes; passing it to entries would take the children
  // instead.
  if (autoGrid || !predefinedList.empty()) {
    mTransList = GridCells::entries(node(), predefinedList);
  }
  if (sorted) GridCells::sort(mTransList);
  Reposition(mTransList);
}

void UICustomGrid::Reposition(const std::vector<Ref<Node>>& list) {
  const bool across = arrangement == Arrangement::Horizontal;
  // Centred cells start half their span before the origin: 5 cells start at -2.
  const float start = gType == GridType::Center
                          ? -static_cast<float>(GridCells::count(list, hideInactive) - 1) / 2
                          : 0;
  GridCells{.size = {cellWidth, cellHeight},
            .first = across ? Vec2{start, 0} : Vec2{0, start},
            .perLine = across ? maxPerLine : 1,
            .skipHidden = hideInactive,
            .keep = freezePositon}
      .place(node(), list);
}

int UICustomGrid::SortByName(const Node& a, const Node& b) { return GridCells::compareNames(a, b); }

void UICustomGrid::onStart() {
  mStarted = true;
  Reposition();
}

void UICustomGrid::onFrame() {
  if (std::exchange(repositionNow, false)) Reposition();
}

DESCRIBE_ENUM(UICustomGrid::Arrangement) { MEMBERS(Horizontal, Vertical); }

DESCRIBE_ENUM(UICustomGrid::GridType) { MEMBERS(Normal, Center); }

}  // namespace QuvUI
