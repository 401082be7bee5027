/*
 * Describes TaskSendSnsEvent with LoginTask as its base and lists no fields.
 */
#include "net/TaskSendSnsEvent.h"

DESCRIBE(TaskSendSnsEvent, LoginTask) {}
