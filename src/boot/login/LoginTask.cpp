/*
 * Ending a step, failed or not, fills its progress before telling the callback.
 */
#include "boot/login/LoginTask.h"

DESCRIBE(LoginTask) {}

void LoginTask::Fail() {
  mFailed = true;
  TaskFinished();
}

void LoginTask::TaskFinished() {
  mCurProcess = mProcessMax;
  if (onTaskFinish) onTaskFinish(shared_from_this());
}
