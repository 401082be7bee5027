/*
 * Describes LoginTask, which has no base and lists no members, and holds its TaskFinished method.
 */
#include "boot/LoginTask.h"

DESCRIBE(LoginTask) {}

void LoginTask::TaskFinished() { NOT_BUILT(); }
