#include "boot/TaskGetItems.h"

DESCRIBE(TaskGetAccelerateItems, LoginTask) {}

DESCRIBE(TaskGetBleesingData, LoginTask) {}

DESCRIBE(TaskGetItems, LoginTask) {}

DESCRIBE(TaskGetTrainingQueueEvent, LoginTask) {}
