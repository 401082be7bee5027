#include "heroes/bag/UIItemRef.h"

DESCRIBE(CalculateUiPosition) {}

DESCRIBE(IFindItemRoot) {}

DESCRIBE(UIItemRef, Component) {}
