#include "boot/TaskNewLoginCmdCalls.h"

DESCRIBE(TaskNewLoginCmdCalls, LoginTask) {}
