/*
 * Describes two paged grids, UICircleGrid and UIPageGrid. They share nine settings for page size,
 * cell size, naming and sorting; UICircleGrid adds prefabGo. Neither derives from the other, so a
 * shared setting is listed twice.
 */
#include "ui/UICircleGrid.h"

DESCRIBE(UICircleGrid, Component) {
  PARTS(perRowInPage, perColInPage, preName, cellWidth, cellHeight, sorted, renamed, hideInactive,
        repositionNow, prefabGo);
}

void UICircleGrid::Reposition() { NOT_BUILT(); }

void UICircleGrid::onFrame() { NOT_BUILT(); }

DESCRIBE(UIPageGrid, Component) {
  PARTS(perRowInPage, perColInPage, preName, cellWidth, cellHeight, sorted, renamed, hideInactive,
        repositionNow);
}

void UIPageGrid::Reposition() { NOT_BUILT(); }

void UIPageGrid::onFrame() { NOT_BUILT(); }
