#include "base_ui/BuildingInfoUI.h"

DESCRIBE_ENUM(InfoMode) { MEMBERS(); }

DESCRIBE(BuildingInfoUI, QuvUIBase) {}
