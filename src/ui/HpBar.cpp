#include "ui/HpBar.h"

DESCRIBE(HpBar, Component) {}

DESCRIBE(LookAtCamera, Component) {}
