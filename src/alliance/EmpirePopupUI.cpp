#include "alliance/EmpirePopupUI.h"

DESCRIBE(EmpirePopupUI, Component) {}
