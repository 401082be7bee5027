#include "ui/MenuScrollView.h"

DESCRIBE(MenuScrollView, Component) {}
