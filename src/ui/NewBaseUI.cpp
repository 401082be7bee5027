#include "ui/NewBaseUI.h"

DESCRIBE(NewBaseUI, Component) {}
