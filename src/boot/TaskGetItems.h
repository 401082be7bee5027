/*
 * Declares four further login tasks, derived from LoginTask directly and independent of one
 * another.
 */
#pragma once

#include "boot/LoginTask.h"

struct TaskGetAccelerateItems : LoginTask {
  DESCRIBED(TaskGetAccelerateItems)
};

struct TaskGetBleesingData : LoginTask {
  DESCRIBED(TaskGetBleesingData)
};

struct TaskGetItems : LoginTask {
  DESCRIBED(TaskGetItems)
};

struct TaskGetTrainingQueueEvent : LoginTask {
  DESCRIBED(TaskGetTrainingQueueEvent)
};
