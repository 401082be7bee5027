#include "ui/UICircleGrid.h"

DESCRIBE(UICircleGrid, Component) {}

DESCRIBE(UIPageGrid, Component) {}
