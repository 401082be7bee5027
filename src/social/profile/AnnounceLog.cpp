#include "social/profile/AnnounceLog.h"

DESCRIBE(AnnounceCardUI, Component) {}

DESCRIBE(AnnounceLog, QuvUIBase) {}
