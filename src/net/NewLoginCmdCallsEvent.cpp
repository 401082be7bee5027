#include "net/NewLoginCmdCallsEvent.h"

DESCRIBE(NewLoginCmdCallsEvent, ZVSnsEvent) {}
