#include "alliance/ActivityInfoUI.h"

DESCRIBE(ActivityInfoUI, QuvUIBase) {}
