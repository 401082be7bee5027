#include "alliance/EmpireWarUI.h"

DESCRIBE(EmpireWarUI, QuvUIBase) {}

DESCRIBE_ENUM(EmpireWarUI::Page) { MEMBERS(); }
