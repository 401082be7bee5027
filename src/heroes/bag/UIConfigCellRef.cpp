#include "heroes/bag/UIConfigCellRef.h"

DESCRIBE(UIConfigCellRef, Component) {}
