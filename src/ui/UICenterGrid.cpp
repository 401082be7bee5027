/*
 * Describes two components: UICenterGrid, with the cell sizes, line length and sorting of a grid,
 * and UIGridHelper in QuvUI, which has a grid as a part. Both have a repositionNow part and a
 * Reposition method.
 */
#include "ui/UICenterGrid.h"

DESCRIBE(UICenterGrid, Component) {
  PARTS(arrangement, predefinedList, maxPerLine, cellWidth, cellHeight, repositionNow, sorted,
        hideInactive);
}

void UICenterGrid::Reposition() { NOT_BUILT(); }

// Takes its nodes from the caller, unlike the overload without arguments.
void UICenterGrid::Reposition(const std::vector<Ref<Node>>& /*list*/) { NOT_BUILT(); }

int UICenterGrid::SortByName(const Node& /*a*/, const Node& /*b*/) { NOT_BUILT(); }

void UICenterGrid::onStart() { NOT_BUILT(); }

void UICenterGrid::onFrame() { NOT_BUILT(); }

// Same order as the enum's values, 0 to 2.
DESCRIBE_ENUM(UICenterGrid::Arrangement) { MEMBERS(Horizontal, Vertical, Center); }

namespace QuvUI {

DESCRIBE(UIGridHelper, Component) { PARTS(center, repositionNow, grid); }

void UIGridHelper::Reposition() { NOT_BUILT(); }

void UIGridHelper::onFrame() { NOT_BUILT(); }

}  // namespace QuvUI
