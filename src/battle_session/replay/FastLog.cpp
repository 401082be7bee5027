#include "battle_session/replay/FastLog.h"

DESCRIBE(FastLog, Component) {}

DESCRIBE(FastLogInfo, Component) {}
