#include "social/profile/HelpLog.h"

DESCRIBE_ENUM(HelpLog_HelpEnum) { MEMBERS(Desc, Strategy); }

DESCRIBE(HelpCardUI, Component) {}

DESCRIBE(HelpLog, QuvUIBase) {}
