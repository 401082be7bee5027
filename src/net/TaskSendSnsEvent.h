/*
 * Declares a LoginTask whose own body holds only the DESCRIBED macro.
 */
#pragma once

#include "boot/LoginTask.h"

struct TaskSendSnsEvent : LoginTask {
  DESCRIBED(TaskSendSnsEvent)
};
