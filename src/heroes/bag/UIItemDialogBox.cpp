#include "heroes/bag/UIItemDialogBox.h"

DESCRIBE(UIItemDialogBox, Component) {}
