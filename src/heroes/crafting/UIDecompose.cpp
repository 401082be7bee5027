#include "heroes/crafting/UIDecompose.h"

DESCRIBE(UIDecompose, Component) {}
