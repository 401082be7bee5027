#include "ui/UIPageNavigator.h"

DESCRIBE(UIPageNavigator, Component) {}
