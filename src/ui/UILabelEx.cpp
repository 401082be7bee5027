#include "ui/UILabelEx.h"

DESCRIBE(UILabelEx, Component) {}
