/*
 * Describes four login tasks that define StartTask themselves, without the send and read pair of
 * the LoginTaskReply tasks.
 */
#include "boot/TaskGetItems.h"

DESCRIBE(TaskGetItems, LoginTask) {}

// The callback is a const reference, so a task that finishes after this call has returned needs
// its own copy.
void TaskGetItems::StartTask(const OnTaskFinish& /*callback*/) { NOT_BUILT(); }

DESCRIBE(TaskGetAccelerateItems, LoginTask) {}

void TaskGetAccelerateItems::StartTask(const OnTaskFinish& /*callback*/) { NOT_BUILT(); }

DESCRIBE(TaskGetBleesingData, LoginTask) {}

void TaskGetBleesingData::StartTask(const OnTaskFinish& /*callback*/) { NOT_BUILT(); }

DESCRIBE(TaskGetTrainingQueueEvent, LoginTask) {}

void TaskGetTrainingQueueEvent::StartTask(const OnTaskFinish& /*callback*/) { NOT_BUILT(); }
