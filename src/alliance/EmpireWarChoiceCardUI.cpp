#include "alliance/EmpireWarChoiceCardUI.h"

DESCRIBE(EmpireWarChoiceCardUI, Component) {}
