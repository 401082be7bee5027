#include "ui/UISRotate.h"

DESCRIBE(UIRotateObject, Component) {}

DESCRIBE(UISRotate, Component) {}
