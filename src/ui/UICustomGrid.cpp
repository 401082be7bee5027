/*
 * Describes a grid component whose layout is set by two separate choices, arrangement and gType,
 * next to cell sizes and sorting.
 */
#include "ui/UICustomGrid.h"

namespace QuvUI {

DESCRIBE(UICustomGrid, Component) {
  PARTS(arrangement, gType, predefinedList, maxPerLine, cellWidth, cellHeight, repositionNow,
        sorted, hideInactive, autoGrid, freezePositon);
}

void UICustomGrid::Reposition() { NOT_BUILT(); }

// Takes the nodes from the caller, while the overload above has no list to go by.
void UICustomGrid::Reposition(const std::vector<Ref<Node>>& /*list*/) { NOT_BUILT(); }

int UICustomGrid::SortByName(const Node& /*a*/, const Node& /*b*/) { NOT_BUILT(); }

void UICustomGrid::onStart() { NOT_BUILT(); }

void UICustomGrid::onFrame() { NOT_BUILT(); }

DESCRIBE_ENUM(UICustomGrid::Arrangement) { MEMBERS(Horizontal, Vertical); }

DESCRIBE_ENUM(UICustomGrid::GridType) { MEMBERS(Normal, Center); }

}  // namespace QuvUI
