#pragma once

#include "boot/LoginTask.h"

struct TaskNewLoginCmdCalls : LoginTask {
  DESCRIBED(TaskNewLoginCmdCalls)
};
