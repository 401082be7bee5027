#include "net/CmdCallEvent.h"

DESCRIBE(CmdCallEvent, ZVSnsEvent) {}

DESCRIBE(NpcCmdCallEvent, ZVSnsEvent) {}
